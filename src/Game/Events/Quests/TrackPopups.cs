/*
 * Four popups for gifts along a total: credit spent, crystals spent, energy used and campaign
 * levels. Each one tells TrackPopup<T> its tracks, texts and, where gifts are sold, its product;
 * the base builds the frame, makes a row for each step and handles claims and purchases. The base
 * reads these members again in each UpdateUI, so their answers may change between two refreshes.
 * The static Card methods return null while no card should lead to the popup.
 */
namespace Torvane;

/// <summary>Gifts for the credit that was spent.</summary>
public sealed class UIAniversaryPurchases : TrackPopup<UIAniversaryPurchases>
{
    [Card(Shelf.Offers, 90)]
    static PlaceCard Card() => !Entry.IsTold(Place.Shop) || NewbieEventManager.GetTotalRechargeMoney() == 0 ? null : new("btn_credit_gifts", Show)
    {
        Icon = "credit", Palette = "card-gold", Picture = static () => new Pile("credit", 3, 130),
        Sign = static () => NewbieEventManager.AniversaryQuests.Waiting,
    };

    protected override RewardTrack[] Tracks => [NewbieEventManager.AniversaryQuests];
    protected override string Title => Text("btn_credit_gifts");
    protected override string Icon => "credit";
    protected override string Tell(string total) => Text("txt_spent_x", total);

    /// <summary>
    /// Writes the total above the rows and also the need of each step, as the base hands this
    /// method to TrackRow.
    /// </summary>
    protected override string Write(int number) => Product.Write(number);
}

/// <summary>Gifts for the crystals that were spent.</summary>
public sealed class UITRVKGifts : TrackPopup<UITRVKGifts>
{
    [Card(Shelf.Offers, 91)]
    static PlaceCard Card() => !Entry.IsTold(Place.Shop) || NewbieEventManager.GetTotalSpendCrystal() == 0 ? null : new("btn_crystal_gifts", Show)
    {
        Icon = "crystal", Palette = "card-purple", Picture = static () => new Pile("crystal", 3, 130),
        Sign = static () => NewbieEventManager.SpendCrystalQuests.Waiting,
    };

    protected override RewardTrack[] Tracks => [NewbieEventManager.SpendCrystalQuests];
    protected override string Title => Text("btn_crystal_gifts");
    protected override string Icon => "crystal";
    protected override string Tell(string total) => Text("txt_spent_x", total);
}

/// <summary>Gifts for the energy that is used while its event runs: one for everybody, and one for who has bought them.</summary>
public sealed class UIConsumeEnergy : TrackPopup<UIConsumeEnergy>
{
    [Card(Shelf.Events, 50)]
    static PlaceCard Card() => !ItemManager.CheckMiniEvent(MiniEvent.CONSUME_ENERGY) ? null : new(MiniEvents.NameOf(MiniEvent.CONSUME_ENERGY), Show)
    {
        Icon = "energy", Palette = "card-teal", Picture = static () => new Pile("energy", 3, 130),
        Sign = static () => NewbieEventManager.ConsumeEnergyQuest.Waiting + NewbieEventManager.ConsumeEnergyPaidQuest.Waiting,
        Line = static () => MiniEvents.TaskOf(MiniEvent.CONSUME_ENERGY), Left = static () => MiniEvents.Left,
    };

    /// <summary>
    /// The first track leads: the total, the number of rows and the progress bars come from it. The
    /// paid one needs at least as many steps, as each row reads the same step of both.
    /// </summary>
    protected override RewardTrack[] Tracks => [NewbieEventManager.ConsumeEnergyQuest, NewbieEventManager.ConsumeEnergyPaidQuest];
    protected override string Title => Text(MiniEvents.NameOf(MiniEvent.CONSUME_ENERGY));
    protected override string Icon => "energy";
    /// <summary>
    /// Null once it is paid or the event is over. The base then hides the button, and a click that
    /// still arrives only refreshes the popup.
    /// </summary>
    protected override (string, IapStatus, int)? Sale =>
        NewbieEventManager.GetIsConsumeEnergyPaid() || MiniEvents.IsOver ? null : ("consumeenergy999", IapStatus.ConsumeEnergy, GAMESTATE.versionMiniEvent);

    protected override Element Build()
    {
        // This sets frame, so it must run before anything is added to it.
        base.Build();
        frame.Add(new CountdownPill("") { Left = static () => MiniEvents.Left }.Pin(1, 1).At(-24, -52));
        return frame;
    }
}

/// <summary>Gifts for the levels that are won, fifty to a tab. Each tab is bought by itself.</summary>
public sealed class UIClearedCampaign : TrackPopup<UIClearedCampaign>
{
    const int Levels = 50;

    public TabBar tabButtons;

    [Card(Shelf.Events, 70)]
    static PlaceCard Card() => ItemManager.GetDayTotalPlay() < UIChooseLevel.MainStageFromDay ? null : new("title_level_gifts", Show)
    {
        Picture = static () => new Icon("planet", 96), Line = static () => Text("txt_level_gifts"),
        Sign = static () => NewbieEventManager.ClearedCampaignQuests.Sum(static tab => tab.Waiting),
    };

    /// <summary>
    /// Follows the selected tab, so tabButtons must exist before UpdateUI runs; Build sets it.
    /// </summary>
    protected override RewardTrack[] Tracks => [NewbieEventManager.ClearedCampaignQuests[tabButtons.Selected]];
    protected override string Title => Text("title_level_gifts");
    protected override string Icon => "planet";
    /// <summary>
    /// Starts the rows 200 below the top instead of 116 and makes the frame higher by the same 84,
    /// which leaves room for the tab bar.
    /// </summary>
    protected override float HeadHigh => 84;

    /// <summary>
    /// Product names count from 1, the extra number from 0: the first tab sells clearedcampaign1
    /// with 0.
    /// </summary>
    protected override (string, IapStatus, int)? Sale =>
        NewbieEventManager.GetIsClearedCampaignTabPaid(tabButtons.Selected)
            ? null
            : ($"clearedcampaign{tabButtons.Selected + 1}", IapStatus.ClearedCampaign, tabButtons.Selected);

    /// <summary>The other tabs stay closed.</summary>
    protected override string Offer => Text(() => $"{base.Offer} {Text("txt_for_levels", LevelsOf(tabButtons.Selected))}");

    static string LevelsOf(int tab) => $"{tab * Levels + 1}-{(tab + 1) * Levels}";

    protected override Element Build()
    {
        base.Build();
        // Starts on the tab of the player's level: 50 gives 49 / 50 = 0, and 51 gives 1. Levels
        // beyond the last tab stay on it.
        var tab = Math.Clamp((ItemManager.PlayerLevel - 1) / Levels, 0, NewbieEventManager.CampaignTabs - 1);
        string[] names = [.. Enumerable.Range(0, NewbieEventManager.CampaignTabs).Select(LevelsOf)];
        frame.Add(new TabBar(TrackRow.Width, names, _ => UpdateUI(), tab).Pin(0.5f, 1).At(0, -112).Out(out tabButtons));
        return frame;
    }

    protected override void UpdateUI()
    {
        base.UpdateUI();
        for (var tab = 0; tab < tabButtons.badges.Count; tab++)
        {
            var track = NewbieEventManager.ClearedCampaignQuests[tab];
            // GetState does not ask whether a track is bought, so the first gift of an unpaid tab
            // can be in reach while Waiting is 0. Such a tab gets -1 instead of a count, unless it
            // is selected.
            var isForSale = !track.IsOpen && tab != tabButtons.Selected && track.GetState(0) == UIChest.State.Close;
            tabButtons.badges[tab].Count = isForSale ? -1 : track.Waiting;
        }
    }
}
