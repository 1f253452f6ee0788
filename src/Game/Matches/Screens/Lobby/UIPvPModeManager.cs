/*
 * Tells in one line of the lobby which duels are on, and opens the popup that belongs to it.
 * OnFrame and ClickEvent ask in the same order, random ships, then rules, then league, and have to
 * keep it, or a press would open something other than the line names. UIMultiverse lists the rules
 * drawn, and UIFreePlay starts matches in random ships.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What the lobby says of the present duels: that ships are drawn, or rules, and for how long; else the player's league.</summary>
public sealed class UIPvPModeManager : Button
{
    public Label status;

    /// <summary>
    /// Real time of the next update; it starts at 0, so the text is there from the first frames on.
    /// </summary>
    double next;

    /// <summary>
    /// Asks whether the manager exists before touching Instance.
    /// </summary>
    static bool HasRules => PvpMultiverseManager.instanceExists && PvpMultiverseManager.Instance.isOnTime;

    public UIPvPModeManager() : base(300, 44)
    {
        Clicked = ClickEvent;
        Add(new Label("", 22, Ink.Ice, 300, 34) { Outline = 2 }.Out(out status));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Time.Real < next)
            return;
        // One update a second is enough for the time left. CalcCPRange counts from 1 and
        // LeagueName from 0, so range 1 reads entry 0, and a range of 0 would throw.
        next = Time.Real + 1;
        (status.Text, status.Tint) = PVPRandomModeController.isOnline
            ? (Text(static () => $"{Text("txt_random_ships")} ({PVPRandomModeController.Left.ToShortText()})"), Ink.Gold)
            : HasRules ? (Text(static () => $"{Text("txt_multiverse")} ({PvpMultiverseManager.Instance.Left.ToShortText()})"), Ink.Gold)
            : (RoomManager.LeagueName[RoomManager.CalcCPRange() - 1], Ink.Ice);
    }

    /// <summary>A league follows from power: what that is made of, the player can read.</summary>
    static void ClickEvent()
    {
        // Decided anew at the press, so it may be up to a second ahead of the text shown.
        if (PVPRandomModeController.isOnline)
            UIFreePlay.Show();
        else if (HasRules)
            UIMultiverse.Show();
        else
            PanelCPInfo.Show();
    }
}

/// <summary>The rules of which duels draw one, and what each changes.</summary>
public class UIMultiverse : SingletonPopup<UIMultiverse>
{
    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var rows = new Column(12);
        foreach (var rule in PvpMultiverseManager.Instance.PvpMultiverseModeTypeRandom)
            rows.Add(new Tile(590, 124)
            {
                PanelVoteMultiverse.PictureOf(rule).Pin(0, 0.5f).At(20, 0),
                new Label(PanelVoteMultiverse.NameOf(rule), 28, Ink.Gold, 450, 38, Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(126, 32),
                new Label(PanelVoteMultiverse.About(rule), 22, Ink.Ice, 450, 64, Align.Left, wrap: true).Pin(0, 0.5f).At(126, -20),
            });
        return new PopupFrame(Text("txt_multiverse"), 650, 780, Hide)
        {
            new Label(Text("txt_multiverse_about"), 26, width: 570, height: 80, wrap: true).At(0, 280),
            rows.At(0, -50),
        };
    }
}

/// <summary>Matches in ships by chance, which nobody stakes anything on.</summary>
public class UIFreePlay : SingletonPopup<UIFreePlay>
{
    public static void Show() => Instance.Open();

    public void OnClickFreePlay(PVPType type)
    {
        // The kind supplies both the least power and the stake; OutOfLeague is passed as the
        // stake. The search begins from Hide's callback, and a failed check leaves the popup open.
        var kind = DuelKind.Of(type);
        if (MatchSearch.CheckEnergy() && MatchSearch.CheckPlayCondition(0, kind.LeastPower, kind == DuelKind.Two))
            Hide(() => MatchSearch.QuickPlay(kind.Ask(kind.OutOfLeague)));
    }

    /// <summary>
    /// The four-player way carries a reason for being barred until the first duel is fought; null
    /// stands for no bar.
    /// </summary>
    protected override Element Build() => new ChoiceFrame(Text("txt_random_ships"), Hide,
        new("swords", Text("txt_1vs1"), Text("txt_random_ships_about"),
            () => OnClickFreePlay(PVPType.PvP1vs1), new PriceTag("energy", ItemManager.costEnergyPVP, 28)),
        new("friends", Text("txt_1vs3"), Text("txt_four_line"), () => OnClickFreePlay(PVPType.PvP1vs3), new PriceTag("energy", ItemManager.costEnergyPVP, 28),
            MatchSearch.HasFought ? null : Text("text_noti_play_pvp1_first")));
}
