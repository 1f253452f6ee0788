using Torvane.Tests;
using Torvane.ZELPlugins;
using static Torvane.Localization.GameText;

namespace Torvane;

/// <summary>
/// A year and a month of players who come each day, fight a little, and go through all
/// doors that they have, pressing whatever can be claimed. A door that fails, a gift that
/// never ends, a purse below nothing or a save that grows without end would show here.
/// </summary>
public sealed class YearTests : IDisposable
{
    const int Days = 400, MostSave = 400_000, MostWorld = 4_000_000, MostByThemselves = 4;

    readonly TestGame game = new();
    readonly Dictionary<string, int> claimed = [];
    DateTime now = new(2026, 12, 28, 18, 0, 0);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Some_days_pass() => Play(3, level: 30, levels: 1, visits: 3);

    /// <param name="levels">New ones a day.</param>
    /// <param name="visits">He looks through all doors each so many days.</param>
    [Theory, InlineData(5, 0.6, 9), InlineData(5, 2, 5), InlineData(120, 4, 3), Trait("Category", "Long")]
    public void A_year_passes(int level, double levels, int visits)
    {
        Play(Days, level, levels, visits);
        Assert.True(claimed.Count > 6 && claimed.Values.Sum() > Days / visits, string.Join(", ", claimed));
    }

    void Play(int days, int level, double levels, int visits)
    {
        for (var day = 0; day < days; day++)
        {
            if (day > 0)
                game.Restart();
            Start();
            DecodeData.Set(GAMESTATE.LEVEL, Math.Min(200, level + (int)(levels * day)));
            game.Load("Home");
            Assert.True(Close(2) <= MostByThemselves, $"Day {day}: too much opens by itself.");
            Fight(battles: 6);
            if (day % visits == 0)
            {
                Visit("gift", UIDailyGiftNew.Show);
                Doors().ForEach(door => Visit(door.Name, door.Press));
            }
            Purses.AssertNoneIsOverdrawn();
            Assert.InRange(WKEncryptedData.GetDataString().Length, 1, MostSave);
            Assert.InRange(WKEncryptedData.encData.world?.Length ?? 0, 0, MostWorld);
            now += TimeSpan.FromHours(day % 30 == 29 ? 9 * 24 : 24.1); // now and then he is away
        }
    }

    void Start()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero,
            () => now, () => (now - TestContent.Start).TotalSeconds + Time.Real);
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        new SceneObject("Items") { new ItemManager() }.Place(); // begins the day
        game.Run(12); // it waits so long for a server's time
    }

    static void Fight(int battles)
    {
        for (var battle = 0; battle < battles; battle++)
        {
            GoldInapp.UpdateGold(1000, CollectGold.Campaign, PVPType.PvP1vs1);
            DailyTaskManager.UpdateData(1000, 0, 0, 0);
            NewQuestManager.CountBattle(GamePlayMode.Campaign);
            BattlePassManager.SetBattlePassEXP(90);
            if (WeekyQuestManager.IsCollecting)
                ItemManager.SetItemWeekyQuest(5);
        }
    }

    /// <summary>All tabs and cards that are open for this player today.</summary>
    static List<Entry> Doors() =>
    [
        .. Enum.GetValues<Place>().SelectMany(TabAttribute.Of).Where(static tab => !tab.IsLocked),
        .. Enum.GetValues<Shelf>().SelectMany(CardAttribute.Of).Where(static card => !card.IsLocked),
    ];

    void Visit(string name, Action open)
    {
        game.Load("Home");
        game.Run(0.3);
        open();
        game.Run(1);
        const int Endless = 60;
        for (var press = 0; Claimable() is { } button; press++)
        {
            Assert.True(press < Endless, $"{name} never ends to pay.");
            button.Click();
            claimed[name] = claimed.GetValueOrDefault(name) + 1;
            game.Run(0.2);
            while (UIRewardAll.GoOn())
                game.Run(0.1);
        }
        Close(0.5);
    }

    /// <summary>A button that says so, or a gift that shines.</summary>
    static Button Claimable() => Scenes.FindAll<Button>().Find(static button => button.Host.Active && button.Interactable && button switch
    {
        GiftCell gift => gift.light.Host.Active && !gift.padlock.Host.Active,
        UIChest chest => chest.light.Host.Active,
        PushButton or SmallButton => button.Host.AllInChildren<Label>().Exists(static label => label.Text == Capitals(Text("btn_claim"))),
        _ => false,
    });

    /// <summary>Closes what is open, and answers how much came.</summary>
    int Close(double seconds)
    {
        var seen = new HashSet<BasePopup>();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            foreach (var popup in PopupManager.Instance.popupStacks)
                seen.Add(popup);
            if (frame % 30 == 29 && !UIRewardAll.GoOn())
                PopupManager.Instance.SequenceHidePopup();
        }
        return seen.Count;
    }
}
