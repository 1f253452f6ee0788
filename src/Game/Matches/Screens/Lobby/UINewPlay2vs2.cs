/*
 * Sets NewPlayPanel up for team matches, with its own stakes popup, a way to play with friends,
 * and a help dialog that leads on to the super league.
 */
namespace Torvane;

/// <summary>Two against two.</summary>
public class UINewPlay2vs2 : NewPlayPanel<UINewPlay2vs2>
{
    protected override DuelKind Kind => DuelKind.Teams;

    protected override string Title => Text("txt_2vs2");

    public static void Show() => Instance.Open();

    public override void ClickHelp() => DialogConfirm.Show(Text("txt_pvp2vs2_help"), null, UIAboutSuperLeague.Show, Title);

    protected override void ShowStakes() => UIQickPlay2vs2.Show();

    protected override void ShowFriends() => UiPlayWithFriend22.Show();
}
