/*
 * Draws the matrix board and plays its rolls. A press on a price button goes to ClickRunMatrix,
 * which sends the request through Ask, locks the board with ItemManager.isBigEventMatrix and
 * starts a timer. Show takes the result, stops the timer and lets MatrixLights run over the cells,
 * and its End unlocks the board and shows the prizes. GiveUp and the destruction of the lights
 * unlock it too, so that no path leaves the player stuck.
 */
namespace Torvane;

// Twelve cells round the rare one, and the roll that runs over them.
static partial class BigEventMatrix
{
    /// <summary>
    /// Cells of 150 at steps of 162 leave gaps of 12. The rare one covers the middle two by two: 2
    /// * 150 + 12 = 312.
    /// </summary>
    const float Side = 150, Step = 162, Middle = 312, LongestWait = 16;

    /// <summary>Where each slot lies, by column and row, clockwise from the upper left.</summary>
    static readonly (int X, int Y)[] places = [(0, 0), (1, 0), (2, 0), (3, 0), (3, 1), (3, 2), (3, 3), (2, 3), (1, 3), (0, 3), (0, 2), (0, 1)];

    /// <summary>
    /// Belongs to the board made last; Show has to check that it is still alive.
    /// </summary>
    static MatrixLights lights;

    public static Element Make()
    {
        // Stages that give hits for the skin pay coins instead once the skin is owned.
        var road = new UIProgress(670, "matrix", requireStage,
            [.. rewardStage.Select(static stage => stage.Hits == 0 || IsSkinOwned ? new PackItem(TypeRewardAll.SUB_EVENT_COIN, stage.Coins)
                : new PackItem(TypeRewardAll.SKIN_SHIP_134, stage.Hits))])
        {
            OnChestClicked = ClickStageReward,
        };
        road.SetItemQuantity(GetTotalMatrixRun());
        road.SetChestState([.. Enumerable.Range(0, requireStage.Length).Select(StageState)]);
        lights = new();
        var board = new Sheet("Board") { lights };
        for (var slot = 0; slot < Slots; slot++)
            board.Add(Cell(slot));
        board.Add(lights.turn.At(0, 122));
        return new Sheet("Matrix")
        {
            road.At(0, 405), board.At(0, -10),
            Bench.Buttons(Price(10, 310, "gold").OnEnter(), Price(1, 254, null), new IconButton("list", UIEventMatrixHistory.Show, 92)).At(0, -430),
        };
    }

    static PriceButton Price(int rolls, float width, string palette)
    {
        var button = new PriceButton(Text(() => $"{Text("btn_roll")} {rolls}"), () => ClickRunMatrix(rolls), width, 118, palette);
        // Too few coins only change how the button looks; the press still works and leads to the
        // dialog in ClickRunMatrix.
        button.Set(RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon, CostOf(rolls), ItemManager.GetEventCoin() >= CostOf(rolls));
        return button;
    }

    static ItemCell Cell(int slot)
    {
        var isRare = slot == Special;
        var isPaid = isRare && IsSkinOwned;
        var (kind, amount) = GiftOf(slot, isPaid);
        var look = RewardLook.Of(kind);
        var cell = new ItemCell("gift", isRare && !isPaid ? "" : ItemRewardAll.ValueText(kind, amount),
            look.Tier, isRare ? Middle : Side, () => UIItemInfo.Show(kind));
        cell.icon.Picture = look.Icon;
        // Only gifts that take several hits have a bar. The cast keeps the fraction: 3 of 12 hits
        // is 0.25, where whole numbers would give 0.
        if (HitsOf(slot) > 1 && !isPaid)
        {
            var hits = ItemManager.GetSlotEventProgress(slot);
            cell.Add(new ProgressBar((isRare ? Middle : Side) - 30, (float)hits / HitsOf(slot),
                Ink.Gold, isRare ? 30 : 18, isRare ? $"{hits} / {HitsOf(slot)}" : null).Pin(0.5f, isRare ? 0 : 1).At(0, isRare ? 16 : -10));
        }
        if (isRare && !isPaid)
        {
            cell.Add(new IconButton("play", UITideTrials.Show, 72).WithTip(Text("btn_try_now")).Pin(1, 0).At(-14, 62));
            // The index is also the horizontal anchor: 0 pins to the left corner, 1 to the right,
            // each 14 inwards.
            for (var sale = 0; sale < saleSkins.Length; sale++)
                cell.Add(SaleItem(saleSkins[sale]).Pin(sale, 1).At(sale == 0 ? 14 : -14, -14));
        }
        // Play finds a cell by its slot number, so cells must be added in slot order, as the loop
        // in Make does.
        lights.cells.Add(cell);
        // Places are measured from the centre of the four by four board, with y upwards: slot 4 at
        // (3, 1) lies at 1.5 * 162 = 243 and 0.5 * 162 = 81.
        return isRare ? cell.At(0, 0) : cell.At((places[slot].X - 1.5f) * Step, (1.5f - places[slot].Y) * Step);
    }

    /// <summary>A look that makes the rare one cheaper, for who has it.</summary>
    static ItemCell SaleItem((int Ship, int Skin) look)
    {
        var kind = UIRewardAll.GetTypeShipSkin(look.Ship, look.Skin);
        var isOwned = Inventory.GetUnlockShipSkin(look.Ship, look.Skin);
        var cell = new ItemCell("ship", $"-{HitsForSale}", Tier.Epic, 72, () => UIItemInfo.Show(kind)) { Chosen = isOwned };
        cell.icon.Picture = RewardLook.Of(kind).Icon;
        cell.icon.Tint = Color.White.Fade(isOwned ? 1 : 0.5f);
        return cell;
    }

    static void ClickRunMatrix(int rolls)
    {
        // While a roll is under way further presses do nothing, so one cannot start over another.
        if (ItemManager.isBigEventMatrix)
            return;
        if (ItemManager.GetEventCoin() < CostOf(rolls))
            DialogConfirm.Show(Text("msg_get_event_coin"), UIEventCoins.Show, static () => { });
        else if (Ask(rolls))
        {
            ItemManager.isBigEventMatrix = true;
            UIWating.Show();
            Manager.Instance.After(LongestWait, GiveUp);
        }
    }

    /// <summary>Where no answer comes the player is free again. A late one still counts.</summary>
    static void GiveUp()
    {
        ItemManager.isBigEventMatrix = false;
        UIWating.Hide(Text("msg_wait_and_retry"));
    }

    /// <summary>All was paid and given by now; a board that has closed meanwhile shows only what was won.</summary>
    static void Show(int[] rolls, Present present)
    {
        // Otherwise the timer could free the board in the middle of the run.
        if (Manager.hasInstance)
            Manager.Instance.Cancel(GiveUp);
        if (UIWating.hasInstance)
            UIWating.Hide();
        // Without rolls, or without a visible board, there is nothing to play and End follows at
        // once.
        if (rolls.Length > 0 && lights.Alive() && lights.Host.Active)
            lights.Run(lights.Play(rolls, End));
        else
            End();
        if (rolls.Length == 0 && Manager.hasInstance)
            ToastManager.Show(Text("msg_wait_and_retry"));

        // Unlocks first, then refreshes the board so that it stands right behind the prizes.
        // Without a present nothing is shown.
        void End()
        {
            ItemManager.isBigEventMatrix = false;
            Manager.Refresh();
            present?.Show();
        }
    }

    /// <summary>The light that runs over the cells and stops where the service said.</summary>
    sealed class MatrixLights : Component
    {
        const int Hops = 10, HopsOfMany = 3;

        bool isHurried;

        public readonly List<ItemCell> cells = [];

        /// <summary>Which of many it is.</summary>
        public readonly Label turn = new("", 40, Ink.Gold) { Outline = 4 };

        /// <summary>A press ends it at once.</summary>
        public IEnumerator<Wait> Play(int[] rolls, Action end)
        {
            // OnFrame also notes presses between runs, so an old one must be forgotten here or it
            // would skip this run.
            isHurried = false;
            for (var roll = 0; roll < rolls.Length && !isHurried; roll++)
            {
                var slot = rolls[roll];
                turn.Text = rolls.Length == 1 ? "" : $"{roll + 1}/{rolls.Length}";
                var hops = rolls.Length == 1 ? Hops : HopsOfMany;
                // The last hop, at hop == hops, lands on the slot that was rolled; those before it
                // light random cells. A single roll makes ten random hops, slowing from 0.07 to
                // 0.16 seconds, then rests 0.3 on the result: about 1.45 seconds. One of many
                // makes three and the landing.
                for (var hop = 0; hop <= hops && !isHurried; hop++)
                {
                    var cell = cells[hop == hops ? slot : Rand.Looks.Range(0, Slots)];
                    cell.frame.Tint = new(1.6f, 1.7f, 1.9f);
                    cell.Transform.PunchScale(0.16f, 0.15f, 2).Unscaled();
                    SoundManager.instance.PlaySoundUI("luckydraw_move", isOneShot: true);
                    yield return Wait.Real(hop == hops ? 0.3f : 0.07f + 0.01f * hop);
                    // Runs before isHurried is looked at again, so a press never leaves a cell
                    // lit.
                    cell.frame.Tint = Color.White;
                }
            }
            // Reached after a hurried run as well, so the prizes still come.
            end();
        }

        /// <summary>
        /// A press is kept until Play looks at it after its wait, which may be several frames
        /// later.
        /// </summary>
        protected override void OnFrame() => isHurried |= Input.PointerDown || Input.Down(Key.Enter);

        /// <summary>Whoever leaves in the middle of a roll is free again.</summary>
        protected override void OnDestroyed() => ItemManager.isBigEventMatrix = false;
    }
}
