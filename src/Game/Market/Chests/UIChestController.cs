namespace Torvane;

/// <summary>The chests: four kinds on the bench, what each holds at its level, and their opening.</summary>
public partial class UIChestController : SingletonPopup<UIChestController>, IFollowsPlayer
{
    const string TabName = "btn_chests", TenGearChests = "gearchest10";
    const int PackOfTen = 4;

    static readonly TypeChest[] chests = [TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest, TypeChest.MilitaryChest];

    /// <summary>The one that the player was promised: the page opens on it, once.</summary>
    internal static TypeChest first;

    TypeChest chosen = TypeChest.NormalChest;
    float untilClock;

    /// <summary>The chests that can be opened now; -1 where only a free one waits.</summary>
    static int Waiting => chests.Sum(ItemManager.GetChest) is > 0 and var owned ? owned : Array.Exists(chests, Chests.IsFree) ? -1 : 0;

    /// <summary>Three openings of the kind on view, for credit.</summary>
    string Three => $"open{ChestPicture.NameOf(chosen)}3";

    int Owned => ItemManager.GetChest(chosen);

    bool IsGear => chosen == TypeChest.MilitaryChest;

    [Tab(Place.Chests, 10)]
    static PlaceTab Tab() => new("chest", TabName, static () => Show()) { Sign = static () => Waiting };

    /// <summary>On the first kind that the player has.</summary>
    public static void Show()
    {
        Show(ItemManager.GetChest(first) > 0 ? first : Array.Find(chests, static chest => ItemManager.GetChest(chest) > 0));
        first = default;
    }

    public static void Show(TypeChest chest)
    {
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(false);
        var ui = Instance;
        ui.Choose(chest);
        ui.Open();
    }

    internal override Action Again
    {
        get
        {
            var chest = chosen;
            return () => Show(chest);
        }
    }

    /// <summary>It opens what the player has, but buys nothing.</summary>
    internal override Button EnterButton => opening.IsOpen ? opening.EnterButton : Owned > 0 ? main : null;

    /// <summary>Nothing is lost by leaving early, so back only goes on with the opening.</summary>
    public override void Hide()
    {
        if (opening.IsOpen)
            opening.GoOn();
        else
            base.Hide();
    }

    protected override void OnDestroyed()
    {
        GoldInapp.Hold(false);
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(true);
    }

    protected override void OnFrame()
    {
        if ((untilClock -= Time.UnscaledDelta) > 0)
            return;
        untilClock = 1;
        ShowFree();
    }

    void Step(int by) => Choose(chests[(Array.IndexOf(chests, chosen) + by + chests.Length) % chests.Length]);

    public void Choose(TypeChest chest)
    {
        var isNew = chest != chosen;
        chosen = chest;
        Refresh();
        if (!isNew)
            return;
        picture.Transform.LocalScale = new(0.85f);
        picture.Transform.ScaleTo(1, 0.3f).With(Ease.OutBack).Unscaled();
    }

    public void ClickMain()
    {
        if (!opening.IsOpen)
            OpenOrBuy();
    }

    /// <summary>Opens what the player has, else buys.</summary>
    void OpenOrBuy()
    {
        if (IsGear && Owned == 0)
            InAppManager.PurchaseProduct(TenGearChests, PackOfTen, IapStatus.Chest);
        else if (IsGear)
            Chests.OpenGear(ShowParts);
        else if (Owned > 0)
        {
            GoldInapp.Hold(true); // until the lid is open
            Present(Chests.Open(chosen));
        }
        else if (GoldInapp.CheckCrystal(Chests.Price(chosen))) // asked, as the same button has just opened the last one
            UIDialogBuyItem.Show(0, Chests.Price(chosen), Buy, name: bench.head.title.Text, itemType: Chests.KindOf(chosen));
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(Chests.Price(chosen));
    }

    void Buy()
    {
        if (!Chests.Buy(chosen))
            return;
        SoundManager.instance.PlaySoundUI("Reward");
        Refresh();
        cells[Array.IndexOf(chests, chosen)].Transform.PunchScale(0.2f, 0.4f, 5).Unscaled();
    }

    void ClickFree()
    {
        if (Chests.IsFree(chosen) && RoomManager.CheckConnection())
            RewardVideo.Play(PlacementName.ChestVideo, Watched(chosen));
    }

    static IEnumerator<Wait> Watched(TypeChest chest)
    {
        yield return Wait.Frame;
        if (Chests.FreeIn(chest) > TimeSpan.Zero)
            yield break;
        GoldInapp.Hold(hasInstance);
        var prizes = Chests.OpenFree(chest);
        if (hasInstance)
            _instance.Present(prizes);
        else
            UIRewardAll.ShowItem([.. prizes.Select(static prize => (int)prize.Kind)], [.. prizes.Select(static prize => prize.Amount)]);
    }

    void Present(List<ChestPrize> prizes) =>
        opening.Show(chosen, prizes.Select(static prize => RewardLook.Cell(prize.Kind, prize.Amount, ChestOpening.Cell)),
            Owned > 0 ? OpenOrBuy : null, Refresh);

    static void ShowParts(List<BattleGear_Item> parts)
    {
        if (parts == null)
            ToastManager.Show(Text("msg_gear_chest_failed"));
        else if (hasInstance)
            _instance.opening.Show(TypeChest.MilitaryChest, parts.Select(_instance.Part), _instance.Owned > 0 ? _instance.OpenOrBuy : null, _instance.Refresh);
    }

    /// <summary>It leads to the gear of its ship.</summary>
    ItemCell Part(BattleGear_Item part)
    {
        var cell = GearPart.Cell(part, ChestOpening.Cell);
        if (BattleGearManager.ItemId(part.s, (BattleGearType)part.t, (BattleGearRarity)part.r) == Chests.Wanted)
            cell.Add(new Icon("target", 44).Pin(1, 1).At(8, 8));
        cell.Clicked = () =>
        {
            var isOver = !opening.IsFlying;
            opening.GoOn();
            if (!isOver)
                return;
            if (IconPickUpgrade.instance != null) // the hangar lies below
                Hide();
            UIBattleGear.ShowShip(part.s + 1);
        };
        return cell;
    }

    void ClickThree() => InAppManager.PurchaseProduct(Three, (int)chosen + 1, IapStatus.Chest);
}
