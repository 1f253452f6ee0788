namespace Torvane;

/// <summary>What the lobby says of the present duels: while ships are drawn, that, and for how long; else the player's league.</summary>
public sealed class UIPvPModeManager : Button
{
    public Label status;

    double next;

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
        next = Time.Real + 1;
        var isOpen = PVPRandomModeController.isOnline;
        status.Text = isOpen ? $"{Text("txt_random_ships")} ({PVPRandomModeController.Left.ToShortText()})" : RoomManager.LeagueName[RoomManager.CalcCPRange() - 1];
        status.Tint = isOpen ? Ink.Gold : Ink.Ice;
    }

    /// <summary>A league follows from power: what that is made of, the player can read.</summary>
    static void ClickEvent()
    {
        if (PVPRandomModeController.isOnline)
            UIFreePlay.Show();
        else
            PanelCPInfo.Show();
    }
}

/// <summary>Matches in ships by chance, which nobody stakes anything on.</summary>
public class UIFreePlay : SingletonPopup<UIFreePlay>
{
    public static void Show() => Instance.Open();

    public void OnClickFreePlay(PVPType type)
    {
        var kind = DuelKind.Of(type);
        if (MatchSearch.CheckEnergy() && MatchSearch.CheckPlayCondition(0, kind.LeastPower, kind == DuelKind.Two))
            Hide(() => MatchSearch.QuickPlay(kind.Ask(type)));
    }

    protected override Element Build() => new ChoiceFrame(Text("txt_random_ships"), Hide,
        new("swords", Text("txt_1vs1"), Text("txt_random_ships_about"), () => OnClickFreePlay(PVPType.PvP1vs1), new PriceTag("energy", ItemManager.costEnergyPVP, 28)),
        new("friends", Text("txt_1vs3"), Text("txt_four_line"), () => OnClickFreePlay(PVPType.PvP1vs3), new PriceTag("energy", ItemManager.costEnergyPVP, 28),
            MatchSearch.HasFought ? null : Text("text_noti_play_pvp1_first")));
}
