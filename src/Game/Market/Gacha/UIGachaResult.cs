/*
 * Shows summoned prizes as closed cells and opens them one at a time. Show stores the list, Fill
 * makes a cell for each prize and notes it in closed, and Reveal takes it out of there, called by
 * a press on the cell or by the OpenAll coroutine. Press serves the main button and Hide alike:
 * while cells are closed it starts OpenAll, and when none are left it closes the popup and shows
 * what is complete. UIGachaSummonAnim plays over the cells, and its static IsPlaying holds up both
 * Press and OpenAll.
 */
namespace Torvane.Gacha.UI;

/// <summary>
/// What was summoned, in closed cells that the player opens one by one, or
/// all with the button. All of it is his by now. A whole immortal look has
/// its own entrance, and what he has complete is shown once more at the end.
/// </summary>
sealed class UIGachaResult : SingletonPopup<UIGachaResult>
{
    /// <summary>The pause after each that opens by itself, by rarity.</summary>
    static readonly float[] RARITY_SHOW_TIME = [0.2f, 0.3f, 0.4f, 0.6f, 0.8f, 0.8f];

    /// <summary>
    /// Indexed by the number of the rarity, like the pauses above, so both need an entry for each;
    /// the third and fourth rarity share a tier.
    /// </summary>
    static readonly Tier[] tiers = [Tier.Common, Tier.Rare, Tier.Epic, Tier.Epic, Tier.Legend, Tier.Mythic];

    /// <summary>
    /// The cells not yet opened, in the order of the prizes. Being in it is what lets a cell be
    /// revealed, and its being empty is what turns Press from opening to closing.
    /// </summary>
    readonly List<(ItemCell Cell, Summoned Prize)> closed = [];
    List<Summoned> won;
    MainButton button;
    Sheet field;
    bool isOpening;

    public static void Show(List<Summoned> won)
    {
        // Must come before Fill, which makes the cells from it; it is read again when the popup
        // closes.
        Instance.won = won;
        _instance.Fill();
        _instance.Open();
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_OPEN_CHEST);
    }

    /// <summary>
    /// A wish to close opens what is still closed first. The real closing is base.Hide, called from
    /// Press.
    /// </summary>
    public override void Hide() => Press();

    protected override Element Build() => new Sheet("Summoned", dark: 0.88f)
    {
        new Rays(1000, Ink.Purple).At(0, 60),
        new Sheet("Cells").Out(out field),
        new MainButton(Text("btn_open"), Press, 420, 112).At(0, -500).Out(out button),
    };

    void Fill()
    {
        const int InRow = 3;
        const float Step = 214;
        for (var i = 0; i < won.Count; i++)
        {
            // The last of ten stands alone in its row.
            var (prize, inRow) = (won[i], Math.Min(InRow, won.Count - i / InRow * InRow));
            // Centres each row on its own length. A full row stands at -214, 0 and 214; for the
            // tenth of ten, i is 9, inRow is 10 - 9 = 1, and the cell lands at x 0, y 420 - 3 *
            // 214 = -222. A single prize gets a larger cell near the middle.
            var cell = new ItemCell("help", "", Tier.Common, won.Count == 1 ? 280 : 200).At((i % InRow - (inRow - 1) / 2f) * Step,
                won.Count == 1 ? 60 : 420 - i / InRow * Step);
            cell.Clicked = () => Reveal(cell, prize);
            cell.TakesPresses = true;
            cell.icon.Tint = Color.Hex("#E8C8FF").Fade(0.5f);
            field.Add(cell);
            cell.Transform.LocalScale = Vector2.Zero;
            // The number of cells noted so far is the index of this one, so the tenth starts after
            // 0.45 seconds. The cell must therefore be added to closed only after this.
            cell.Transform.ScaleTo(1, 0.4f).With(Ease.OutBack).Delay(0.05f * closed.Count).Unscaled();
            closed.Add((cell, prize));
        }
    }

    void Reveal(ItemCell cell, Summoned prize)
    {
        // Nothing removed means the cell is open already, so a second press does nothing.
        if (closed.RemoveAll(entry => entry.Cell == cell) == 0)
            return;
        var rarity = GachaManager.GetRewardRarity(prize.Id);
        cell.Tier = tiers[(int)rarity];
        cell.icon.Tint = Color.White;
        cell.icon.Picture = RewardLook.Of(prize.Kind).Icon;
        // Prizes that come in pieces show the pieces held against those required, the others their
        // plain amount.
        cell.amount.Text = prize.Held > 0 ? $"{prize.Held}/{GachaManager.GetRequired(prize.Id)}" : ItemRewardAll.ValueText(prize.Kind, prize.Amount);
        Tweens.Stop(cell.Transform); // it may still be on its way
        // Stopping the growth leaves the cell at whatever size it had reached, so the full size is
        // set before the punch.
        cell.Transform.LocalScale = new(1);
        cell.Transform.PunchScale(rarity >= RARITY.LEGENDARY ? 0.35f : 0.16f, 0.45f, 5).Unscaled();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_COIN, isOneShot: true);
        if (rarity == RARITY.IMMORTAL && prize is { IsWhole: true, Held: > 0 })
            Host.Add(new UIGachaSummonAnim(RewardName.Of(prize.Kind)));
        if (closed.Count == 0)
            button.caption.Text = Text("btn_next");
    }

    void Press()
    {
        // The entrance has to end before a press can open more or close the popup.
        if (UIGachaSummonAnim.IsPlaying)
            return;
        if (closed.Count == 0)
        {
            // The page is refreshed and the summary built only in the callback of the closing.
            // Only whole prizes from FirstInPieces on are noted, and their amount is passed on
            // just for the family Other.
            base.Hide(() =>
            {
                Manager.Refresh();
                var great = new Present(default, default);
                foreach (var prize in won.Where(static prize => prize.IsWhole && prize.Id >= GachaManager.FirstInPieces))
                    great.Note(prize.Kind, RewardName.Of(prize.Kind).Family == RewardFamily.Other ? prize.Amount : 0);
                great.Show();
            });
            return;
        }
        if (!isOpening)
            Run(OpenAll());
        isOpening = true;
    }

    IEnumerator<Wait> OpenAll()
    {
        while (closed.Count > 0)
        {
            // The first one each time, because Reveal removes it. Cells that the player opens
            // during a pause drop out of the list and are not waited for.
            var (cell, prize) = closed[0];
            Reveal(cell, prize);
            yield return Wait.Real(RARITY_SHOW_TIME[(int)GachaManager.GetRewardRarity(prize.Id)]);
            while (UIGachaSummonAnim.IsPlaying)
                yield return Wait.Frame;
        }
    }
}

/// <summary>The entrance of a look that was won whole: it rises as a dark shape, shows itself and evolves, fires, tells its name and flies on.</summary>
sealed class UIGachaSummonAnim : Component
{
    /// <summary>
    /// Times are in seconds. With the twenty shots the entrance takes about 1.2 + 0.9 + 2 + 2 + 1.2
    /// = 7.3 seconds.
    /// </summary>
    const float Rise = 1.2f, Evolving = 0.9f, ShotPause = 0.1f, Shown = 2, Size = 420, DrawnHeight = 300;
    const int Shots = 20;

    readonly RewardName skin;

    public UIGachaSummonAnim(RewardName skin) => this.skin = skin;

    public static bool IsPlaying { get; private set; }

    protected override void OnBegin()
    {
        IsPlaying = true;
        Run(Enter());
    }

    /// <summary>
    /// If the component goes before Enter has ended, the flag must still fall, or Press would stay
    /// blocked.
    /// </summary>
    protected override void OnDestroyed() => IsPlaying = false;

    IEnumerator<Wait> Enter()
    {
        var (ship, name) = (new ShipStage(Size), new Label(ShipName(skin.Owner, skin.Item), 52, Ink.Gold.Fade(0), 680, 70) { Outline = 4, Capitals = true });
        var stage = new Sheet("Entrance", dark: 0.92f) { new Rays(1100, Ink.Gold), ship, name.At(0, -330) };
        Host.Add(stage.Host);
        ship.Show(skin.Owner, skin.Item, costume: 0);
        ship.Skin.SetAllBlack(true);
        ship.Rect.AnchoredPosition = new(0, -900);
        ship.Rect.AnchoredMoveTo(new(0, 40), Rise).With(Ease.InOutBack).Unscaled();
        yield return Wait.Real(Rise);
        ship.Skin.SetAllBlack(false);
        ship.Skin.Flash(-Evolving);
        ship.Skin.ActivateEvolve();
        SoundManager.instance.PlaySoundFx("Evolve", 0.8f);
        yield return Wait.Real(Evolving);
        var muzzles = ShipModel.Twins(ShipModel.Of(skin.Owner).Muzzles).ToArray();
        for (var shot = 0; shot < Shots; shot++)
        {
            // The shots go round the muzzles: with four of them, shot 4 is at the first again.
            // There must be at least one, or the remainder would divide by zero.
            Fire(ship, muzzles[shot % muzzles.Length]);
            yield return Wait.Real(ShotPause);
        }
        ship.Skin.anim?.Play("Evolve_Out", 0);
        ship.Skin.DeactivateEvolve();
        name.FadeTo(1, 0.6f).Unscaled();
        yield return Wait.Real(Shown);
        ship.Rect.AnchoredMoveTo(new(0, 1100), Rise).With(Ease.InOutBack).Unscaled();
        yield return Wait.Real(Rise);
        // Lets OpenAll and Press go on.
        IsPlaying = false;
        stage.Host.Destroy();
    }

    /// <summary>Light and sound at a gun.</summary>
    void Fire(ShipStage ship, Vector2 muzzle)
    {
        // Muzzles are given for a ship 300 high and drawn at 420, a factor of 1.4: (10, 50)
        // becomes (14, 70), with the middle of the flare 40 above.
        var at = muzzle * (Size / DrawnHeight);
        var flash = new Image("engine/flare", 120, 160) { Look = new() { Additive = 1 } }.At(at.X, at.Y + 40);
        ship.Add(flash);
        // The fade outlasts the pause between shots, so two flares can be lit at once; each one
        // removes itself.
        flash.FadeTo(0, 0.14f).Unscaled().Then(() => flash.Host.Destroy());
        SoundManager.instance.PlaySoundFx(ShipModel.Of(skin.Owner).Sound, 0.5f);
    }
}
