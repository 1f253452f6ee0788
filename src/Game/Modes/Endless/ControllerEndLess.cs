namespace Torvane;

/// <summary>Who got furthest in endless flights: the list in <see cref="GAMESTATE.ENDLESS"/>.</summary>
public sealed class ControllerEndLess : TopPlayers<ControllerEndLess>
{
    /// <summary>As it stands now.</summary>
    public static void Show()
    {
        UIWating.Show();
        FirebaseManager.PushDataEndless(EndlessLevelGenerator.GetTotalPoints(EndlessLevelGenerator.GetSaveMileStone), EndlessLevelGenerator.Seconds,
            static () =>
                FirebaseManager.GetTop30EndLess(static () => UIWating.Hide(static () => Instance.Open()), static () => UIWating.Hide(Text("msg_check_internet"))));
    }

    protected override int Count => GAMESTATE.ENDLESS.Length;

    protected override (string Id, string Name, int Avatar, string Country, long Value) RowOf(int place)
    {
        var user = GAMESTATE.ENDLESS[place];
        return (user.id, user.name, People.Find(user.id)?.Avatar ?? GAMESTATE.Us.offlineAvatar, user.idCountry, user.hightWave);
    }

    protected override string LineOf(int place) => GAMESTATE.ENDLESS[place].Second is > 0 and var seconds ? seconds.ToStringMMSS() : "";
}

public partial class GAMESTATE
{
    /// <summary>The best players of endless flights, as they were last read.</summary>
    public static UserEndless[] ENDLESS = [];
}
