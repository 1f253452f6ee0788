/*
 * Builds the home scene of the roguelite mode, where three sheets for the map, the ship and the
 * talents share one page and one shows at a time. Build makes the component, its sheets and the
 * page, and OnWake then puts the component into the static instance, through which the foot
 * buttons and other screens change the tab. OnBegin opens the tab that the manager asks for and
 * may start a run straight away. No tab is stored here: the lit name in the page's foot is the
 * state. Card makes the mode's entry on two shelves from the same manager.
 */
namespace Torvane;

/// <summary>The home of the roguelite mode: its map, the ship with its weapons, and the talents.</summary>
public partial class UIRaduvizoZ : Component
{
    public enum TAB_INDEX { MAP, UPGRADE, TALENT }

    const string Scene = "RaduvizoZHome";
    const int FromLevel = 8;

    /// <summary>
    /// Both arrays follow the order of TAB_INDEX, whose numbers index them: UPGRADE is 1, so it
    /// gets "tab_run_upgrade" and "up".
    /// </summary>
    static readonly string[] names = ["tab_run_map", "tab_run_upgrade", "tab_talents"], icons = ["planet", "up", "talent"];

    public static UIRaduvizoZ instance;

    public Sheet[] Tabs = [];
    public PlacePage page;

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    /// <summary>Where the player is.</summary>
    static int Chapter => Math.Min(Mode.HighestChapter, RunWorlds.Planets.Length - 1);

    public TAB_INDEX CurrentTab
    {
        // Looked up from the lit name; a name that is not in the list would give -1, which is no
        // tab.
        get => (TAB_INDEX)Array.IndexOf(names, page.foot.Lit);
        set
        {
            page.foot.Lit = names[(int)value];
            for (var i = 0; i < Tabs.Length; i++)
                Tabs[i].Host.SetActive(i == (int)value);
        }
    }

    protected override void OnWake()
    {
        instance = this;
        RaduvizoZManager.CheckingCurrentSeason();
        RaduvizoZTalent.Instance.ReinvokeSpecial();
        SoundManager.Instance.PlayMenuMusicBg();
    }

    /// <summary>
    /// Both values on the right are read before either is assigned, so the requested tab opens and
    /// the request is then back at MAP.
    /// </summary>
    protected override void OnBegin()
    {
        (CurrentTab, Mode.OpenTab) = (Mode.OpenTab, TAB_INDEX.MAP);
        if (Tests() is { } tests)
            Host.Add(tests.Host);
        if (LaunchOptions.Current.ForDevelopers && RaduvizoZAutoTestConfig.Instance.GetConfig().testCampaign)
            Mode.PlayRaduvizoZ(0);
        if (Mode.NextFlight is { } chapter)
            Mode.Play(chapter);
        // Cleared once used, else the next visit to the home would start the same chapter again.
        Mode.NextFlight = null;
    }

    /// <summary>
    /// Chapters count from 0 but are shown from 1: chapter 2 with a best wave of 7 puts 3 and 7
    /// into the text.
    /// </summary>
    [Card(Shelf.Solo, 10), Card(Shelf.Events, 60)]
    static PlaceCard Card() => new("btn_raduvizoz", static () => HomeController.Instance.ClickRaduvizoZ())
    {
        FromLevel = FromLevel, IsWide = true, Palette = "card-purple", Picture = static () => new Image(RunWorlds.Planets[Chapter].Picture(190)),
        Line = static () => Mode.GetHighestWave(Chapter) is > 0 and var best
            ? Text("run_best_wave", Chapter + 1, best)
            : Chapter > 0 ? Text("run_chapter_x", Chapter + 1)
            : Text("run_first_flight"),
        Sign = static () => Entry.Sum(Mode.GiftsWaiting, Mode.IsCanUpgradeTalent() ? -1 : 0),
    };

    static void Turn(TAB_INDEX tab)
    {
        SoundManager.PlayClick();
        instance.CurrentTab = tab;
    }

    [Scene(Scene)]
    static IEnumerable<SceneObject> Build()
    {
        // What the pages show is read while they are made.
        RaduvizoZManager.CheckingCurrentSeason();
        var screen = new UIRaduvizoZ();
        PlaceTab[] tabs = [.. names.Select(static (name, i) => new PlaceTab(icons[i], name, () => Turn((TAB_INDEX)i))
        {
            Scene = Scene, Sign = () => Entry.Sum((TAB_INDEX)i == TAB_INDEX.MAP ? Mode.GiftsWaiting : 0, Mode.IsNotiTab((TAB_INDEX)i) ? -1 : 0),
        })];
        // The order must match TAB_INDEX, because the setter of CurrentTab activates the sheet
        // with the enum's number.
        screen.Tabs = [new UIRaduvizoZMap(), new UIRaduvizoZUpgrade(), new UIRaduvizoZTalent()];
        yield return new Canvas("RaduvizoZHome")
        {
            screen,
            new PlacePage(tabs, names[0], null, palette: "green-space", wallet: Wallet()) { screen.Tabs[0], screen.Tabs[1].Hidden(), screen.Tabs[2].Hidden() }.Out(out screen.page),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.RaduvizoZ } };
    }

    static Wallet Wallet()
    {
        // The form and the tips below reach the entries by position: 0 is energy, 1 coins, 2
        // sapphires.
        var wallet = new Wallet(
            (RewardLook.Of(TypeRewardAll.X_ENERGY).Icon, static () => Mode.XEnergy, UIWatchAds.Show),
            (RewardLook.Of(TypeRewardAll.X_COIN).Icon, static () => Mode.XCoin, UIWatchAds.Show),
            (RewardLook.Of(TypeRewardAll.X_SAPPHIRE).Icon, static () => Mode.XSapphire, UIWatchAds.Show));
        // How many each day begins with.
        wallet[0].Form = static energy => $"{energy}/{RaduvizoZManager.ENERGY_REGEN_MAX}";
        wallet[0].WithTip($"{Text("run_energy")}\n{Text("run_energy_does")}");
        wallet[1].WithTip($"{Text("run_coin")}\n{Text("run_coin_does")}");
        wallet[2].WithTip($"{Text("run_sapphire")}\n{Text("run_sapphire_does")}");
        return wallet;
    }
}
