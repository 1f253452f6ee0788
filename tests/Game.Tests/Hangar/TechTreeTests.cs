/*
 * Checks the tech tree through the static TechManager, without loading a screen. The tests do not
 * store cores themselves: InitData works them out from the power of ship and drone, less the steps
 * already taken. A test that changes the power must therefore call InitData before it reads the
 * points.
 */
namespace Torvane;

public sealed class TechTreeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static TechNode[] Tree => TechManager.CHILD_NODES;

    /// <summary>A ship of power 40 and a drone of power 15 bring fifteen cores.</summary>
    static void EarnFifteen()
    {
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 40);
        DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + 1, 15);
        TechManager.InitData();
    }

    [Fact]
    public void A_node_opens_when_the_one_below_is_complete()
    {
        Assert.Equal((31, 6, 195), (Tree.Length, Tree.Count(static node => node.TechId == TechID.SHIP_DAMAGE), Tree.Sum(static node => node.TotalUpgrade)));
        TechManager.InitData();
        Assert.False(TechManager.Upgrade(Tree[0]));
        EarnFifteen();
        Assert.Equal([0], TechManager.CheckUpgradableTech().Select(static node => node.ID));
        Assert.False(TechManager.Upgrade(Tree[1]));
        Assert.True(TechManager.Upgrade(Tree[0]));
        Assert.False(TechManager.Upgrade(Tree[0]));
        // Node 0 takes a single step, so it is complete by now and its three followers open.
        Assert.Equal([1, 11, 21], TechManager.CheckUpgradableTech().Select(static node => node.ID));
        Assert.True(TechManager.Upgrade(Tree[1]) && TechManager.Upgrade(Tree[1]) && TechManager.Upgrade(Tree[21]));
        // Of 15 cores, one went to node 0, two to node 1 and one to node 21, which leaves 11.
        // InitData must then find the same numbers again and not add to them.
        Assert.Equal((3f, 2f, 11), (TechManager.GetTechStat(TechID.SHIP_DAMAGE), TechManager.GetTechStat(TechID.DRONE_DAMAGE), TechManager.GetTechPoint()));
        TechManager.InitData();
        Assert.Equal((3f, 11), (TechManager.GetTechStat(TechID.SHIP_DAMAGE), TechManager.GetTechPoint()));
    }

    [Fact]
    public void Cores_come_back_when_more_were_spent_than_earned()
    {
        EarnFifteen();
        TechManager.Upgrade(Tree[0]);
        for (var i = 0; i < 3; i++)
            Assert.True(TechManager.Upgrade(Tree[11]));
        Assert.Equal(103, SyncDataUtil.MAX_ENERGY_TIME);
        // Four cores are spent, but power 30 and 12 earn two. InitData then takes back all steps,
        // and with them the three points of energy that node 11 gave, from 103 to 100.
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 30);
        DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + 1, 12);
        TechManager.InitData();
        Assert.Equal((2, 0, 100), (TechManager.GetTechPoint(), TechManager.GetStepsDone(), SyncDataUtil.MAX_ENERGY_TIME));
        Assert.Equal([0], TechManager.CheckUpgradableTech().Select(static node => node.ID));
    }
}
