/*
 * Sets NewPlayPanel up for duels of four, with its own stakes popup and a help dialog that leads
 * on to the super league.
 */
namespace Torvane;

/// <summary>Duels of four, each for himself.</summary>
public class UINewPlay1vs3 : NewPlayPanel<UINewPlay1vs3>
{
    protected override DuelKind Kind => DuelKind.Four;

    protected override string Title => Text("txt_1vs3");

    public static void Show() => Instance.Open();

    public override void ClickHelp() => DialogConfirm.Show(Text("txt_pvp1vs3_help"), null, UIAboutSuperLeague.Show, Title);

    protected override void ShowStakes() => UIQuickPlay1vs3.Show();
}
