using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// Boxes to break, in April and October. What lies in one is chance; so many broken ones lead to a pilot, a drone's look and two ships' looks.
/// </summary>
sealed class UIEasterHoliday : SingletonPopup<UIEasterHoliday>
{
    const string BreakTab = "txt_gift_box", ShopTab = "btn_shop", Given = "GiftBoxesGiven";

    static readonly string[] skuPack = ["easteregg1", "easteregg2", "easteregg3", "easteregg4"];

    /// <summary>What a box holds, each as likely.</summary>
    static readonly PackItem[] rewards =
    [
        .. Enumerable.Range(0, 10).Select(static stone => new PackItem(EVOLVE_STONE_1 + stone, stone < 5 ? 3 : 2)),
        new(TICKET_MINISHIP, 2), new(EPIC_CHEST, 2), new(TICKET_MATRIX, 2), new(PIECE, 2), new(MYTHICAL_CHEST, 1),
    ];

    static readonly int[] stageBreak = [15, 30, 60, 80];
    static readonly PackItem[] stageGifts = [new(RANDOM_PILOT, 0), new(RANDOM_SKIN_DRONE, 0), new(SHIP_RANDOM, 0), new(SHIP_RANDOM, 0)];

    TabbedPage place;
    Icon box;

    public static bool IsOn => EventCalendar.GiftBoxes(ItemManager.Now).Contains(ItemManager.Now);

    static TimeSpan Left => IsOn ? EventCalendar.GiftBoxes(ItemManager.Now).End - ItemManager.Now : TimeSpan.Zero;

    [Card(Shelf.Events, 25)]
    static PlaceCard Card() => !ItemManager.isEasterEggEvent ? null : new(BreakTab, Show)
    {
        FromLevel = SyncDataUtil.LEVEL_EVENT, Picture = static () => new Image("events/gift-box", 112, 112),
        Line = static () => "x" + ItemManager.GetTotalEasterEgg(), Left = static () => Left,
        Sign = static () => ItemManager.GetTotalEasterEgg() + Waiting(),
        Progress = static () => Math.Min(1, ItemManager.GetEasterEggBreak() / (float)stageBreak[^1]),
    };

    [Gives]
    static Source Prizes() => new(BreakTab, Card, stageGifts.Select(static gift => gift.Kind)) { Turn = EventCalendar.GiftBoxes(ItemManager.Now) };

    public static void Show() => Instance.Open();

    /// <summary>After boxes have come in.</summary>
    public static void SetInfo()
    {
        if (hasInstance)
            _instance.place.Refresh();
    }

    public void ClickBreakEgg()
    {
        if (ItemManager.GetTotalEasterEgg() < 1)
        {
            DialogConfirm.Show(Text("msg_no_gift_box"), () => place.Turn(ShopTab), static () => { });
            return;
        }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_START);
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        ItemManager.SetTotalEasterEgg(-1, present.Token, TransactionSource.Event);
        ItemManager.SetEasterEggBreak(1);
        Break(present);
        place.Refresh();
        box.Picture = Atlas.Load("events/gift-box-open");
        box.Transform.PunchScale(0.3f, 0.5f, 6).Unscaled();
        present.Show(SetInfo);
    }

    /// <summary>One that is not reached yet tells what it is.</summary>
    public void ClaimRewardStage(int stage)
    {
        if (StateOf(stage) != UIChest.State.Close)
        {
            UIItemInfo.Show(stageGifts[stage].Kind);
            return;
        }
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        ItemManager.SetEasterEggClaimed(stage, 1);
        Give(stage, present);
        present.Show();
        place.Refresh();
    }

    /// <summary>Boxes of the last time are still closed, or something that was reached with them was not taken.</summary>
    public static bool HasRest => DecodeData.Get(GAMESTATE.EASTER_EGG + LastMonth) > 0 || Enumerable.Range(0, stageBreak.Length).Any(IsLeft);

    /// <summary>Those half a year before the ones that run or come.</summary>
    static int Last => EventCalendar.GiftBoxes(ItemManager.Now).Number - 6;

    /// <summary>Ends the keys of all that belongs to them.</summary>
    static int LastMonth => Last % 12;

    static bool IsLeft(int stage) => DecodeData.Get(GAMESTATE.EASTER_EGG_BREAK + LastMonth) >= stageBreak[stage]
        && DecodeData.Get($"{GAMESTATE.EASTER_EGG_STAGE}{LastMonth}{stage}") == 0;

    /// <summary>Breaks the boxes that are left, and gives all that is reached.</summary>
    internal static void GiveRest(Present present)
    {
        for (var left = DecodeData.Get(GAMESTATE.EASTER_EGG + LastMonth); left > 0; left--)
        {
            Stored.AddCode(GAMESTATE.EASTER_EGG + LastMonth, -1);
            Stored.AddCode(GAMESTATE.EASTER_EGG_BREAK + LastMonth, 1);
            Break(present);
        }
        foreach (var stage in Enumerable.Range(0, stageBreak.Length).Where(IsLeft))
        {
            DecodeData.Set($"{GAMESTATE.EASTER_EGG_STAGE}{LastMonth}{stage}", 1);
            Give(stage, present);
        }
        WKEncryptedData.SetInt(Given + Last, DecodeData.Get(GAMESTATE.EASTER_EGG_BREAK + LastMonth));
    }

    /// <summary>By a clock that was ahead they were over: what was broken and given then stays so.</summary>
    [Each(Turn.Back, 5)]
    static void GoOn()
    {
        var boxes = EventCalendar.GiftBoxes(ItemManager.Now).Number;
        var (given, broken) = (WKEncryptedData.GetInt(Given + boxes, setDefault: false), GAMESTATE.EASTER_EGG_BREAK + boxes % 12);
        DecodeData.Set(broken, Math.Max(given, DecodeData.Get(broken)));
        for (var stage = 0; stage < stageBreak.Length; stage++)
            if (given >= stageBreak[stage])
                DecodeData.Set($"{GAMESTATE.EASTER_EGG_STAGE}{boxes % 12}{stage}", 1);
    }

    static void Break(Present present) => present.Give([rewards[Rand.Range(0, rewards.Length)]]);

    static void Give(int stage, Present present)
    {
        UpdateProfileBehaviour.OnClaimEasterHoliday(stage, present.Token);
        BrisaEventManager.Give(present, stage switch { 0 => RandomPilot(), 1 => RandomDroneSkin(), 2 => RandomShipSkin(2, 3), _ => RandomShipSkin(4, 5) }, 1);
    }

    /// <summary>The counts know the month, but not the year. Boxes that nobody has broken stay: some were paid for.</summary>
    [Each(Turn.Season, 5)]
    static void Renew()
    {
        if (ItemManager.Now.Month is not (4 or 10))
            return;
        ItemManager.SetEasterEggBreak(0);
        for (var stage = 0; stage < stageBreak.Length; stage++)
            ItemManager.SetEasterEggClaimed(stage, 0);
    }

    protected override Element Build()
    {
        place = new(Text(BreakTab), new CountdownPill("", 172) { Left = static () => Left }, "card-night",
            null, new("gift", BreakTab, Boxes) { Sign = Waiting }, new("shop", ShopTab, Shop));
        return place.page;
    }

    static int Waiting() => Enumerable.Range(0, stageBreak.Length).Count(static stage => StateOf(stage) == UIChest.State.Close);

    static UIChest.State StateOf(int stage) =>
        ItemManager.GetEasterEggClaimed(stage) != 0
            ? UIChest.State.Open
            : ItemManager.GetEasterEggBreak() >= stageBreak[stage] ? UIChest.State.Close
            : UIChest.State.Disable;

    Sheet Boxes()
    {
        var road = new UIProgress(660, "gift", stageBreak, stageGifts) { OnChestClicked = ClaimRewardStage };
        road.SetItemQuantity(ItemManager.GetEasterEggBreak());
        road.SetChestState([.. Enumerable.Range(0, stageBreak.Length).Select(StateOf)]);
        var owned = ItemManager.GetTotalEasterEgg();
        return new("Boxes")
        {
            road.At(0, 400),
            new Rays(620, Ink.Gold).At(0, 70),
            new Icon("gift", 340) { Picture = Atlas.Load("events/gift-box") }.At(0, 70).Breathing(0.04f).Out(out box),
            new Label("x" + owned, 56, owned > 0 ? Ink.Gold : Ink.Dim) { Outline = 4 }.At(0, -150),
            new Label(Text("msg_gift_box_help"), 23, Ink.Ice, 620, 100, wrap: true) { Outline = 2 }.At(0, -256),
            new MainButton(Text("btn_open"), ClickBreakEgg, 420, 118).At(0, -424),
        };
    }

    Grid Shop()
    {
        var grid = new Grid(new(ShopCard.Width, ShopCard.High), 16, 2);
        for (var pack = 1; pack <= skuPack.Length; pack++)
        {
            var (product, number) = (skuPack[pack - 1], pack);
            var boxes = PackTable.Of(IapStatus.EasterEgg, pack)[0].Amount;
            grid.Add(new ShopCard(new Image("events/gift-box", 110, 110), $"x{boxes}",
                () => InAppManager.PurchaseProduct(product, number, IapStatus.EasterEgg, static _ => SetInfo()))
                .CostsCredit(product));
        }
        return grid.At(0, 100);
    }

    /// <summary>If possible one that the player lacks, and else any.</summary>
    static TypeRewardAll RandomPilot()
    {
        var pilot = Rand.Range(1, SyncDataUtil.MAX_PILOT + 1);
        if (PilotManager.GetPilotUnlock(pilot) == 1)
            pilot = Enumerable.Range(1, SyncDataUtil.MAX_PILOT).FirstOrDefault(static one => PilotManager.GetPilotUnlock(one) != 1, pilot);
        return PilotManager.GetTypeRewardPilot(pilot);
    }

    static TypeRewardAll RandomDroneSkin() => Pick(1, 4, static (drone, skin) => ItemManager.GetDroneSkin(drone, skin) == 1, UIRewardAll.GetTypeDroneSkin);

    static TypeRewardAll RandomShipSkin(int first, int last) => Pick(first, last, Inventory.GetUnlockShipSkin, UIRewardAll.GetTypeShipSkin);

    /// <summary>
    /// Draws a look of one of the first ten ships or drones. In place of one that he owns the player gets the lowest look that the last of them lacks.
    /// </summary>
    static TypeRewardAll Pick(int first, int last, Func<int, int, bool> isOwned, Func<int, int, TypeRewardAll> kindOf)
    {
        const int Owners = 10;
        var (owner, look) = (Rand.Range(1, Owners + 1), Rand.Range(first, last + 1));
        if (isOwned(owner, look))
            (owner, look) = (from one in Enumerable.Range(1, Owners).Reverse()
                             from other in Enumerable.Range(first, last - first + 1)
                             where !isOwned(one, other)
                             select (one, other)).FirstOrDefault((owner, look));
        return kindOf(owner, look);
    }
}
