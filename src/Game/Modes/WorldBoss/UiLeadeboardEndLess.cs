namespace Torvane;

/// <summary>Who has done most damage to the world boss: the list in <see cref="GAMESTATE.usLB"/>.</summary>
public class UiLeadeboardEndLess : TopPlayers<UiLeadeboardEndLess>
{
    public static void Show()
    {
        Log.Info($"World boss, players: {GAMESTATE.usLB.Count}");
        Instance.Open();
    }

    protected override int Count => GAMESTATE.usLB.Count;

    protected override string OwnPlace => Count > ReadTopBossWorld.Rows ? GAMESTATE.bossPlace : null;

    protected override (string Id, string Name, int Avatar, string Country, long Value) RowOf(int place)
    {
        var user = GAMESTATE.usLB[place];
        return (user.id, user.name, user.avaOff, null, user.totalDamage);
    }
}
