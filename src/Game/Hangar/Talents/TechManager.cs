using static Torvane.TechID;

namespace Torvane;

/// <summary>
/// The tech tree: a root and three branches, each node of which opens once the one below it
/// is complete. A step costs a tech core, and every level beyond a promotion brings one.
/// </summary>
public static class TechManager
{
    public const int Cost = 1, BranchLength = 10;

    /// <summary>0 to 2; the root belongs to all of them.</summary>
    public static int BranchOf(TechNode node) => (node.ID - 1) / BranchLength;
    const int DroneSkins = 6, DronePower = 15;

    public static readonly TechNode[] CHILD_NODES = Grow(
        [(SHIP_DAMAGE, 2), (CRITICAL_RATE, 3), (SHIP_DAMAGE, 3), (CRITICAL_DAMAGE, 3), (SHIP_DAMAGE, 4), (CRITICAL_RATE, 7), (SHIP_DAMAGE, 5), (CRITICAL_DAMAGE, 7), (SHIP_DAMAGE, 5), (CRITICAL_RATE, 10)],
        [(MAX_ENERGY, 3), (EXP_BUFFER, 3), (CALL_OF_CAPTAIN, 10), (POWER_OF_REVIVAL, 3), (MAX_ENERGY, 7), (EXP_BUFFER, 7), (POWER_OF_REVIVAL, 7), (CALL_OF_CAPTAIN, 10), (MAX_ENERGY, 10), (POWER_OF_REVIVAL, 10)],
        [(DRONE_DAMAGE, 2), (MAINTAIN_ATTACK, 10), (REFLECTION, 2), (DRONE_DAMAGE, 4), (REFLECTION, 5), (DRONE_DAMAGE, 6), (MAINTAIN_ATTACK, 20), (REFLECTION, 8), (DRONE_DAMAGE, 8), (CRITICAL_DAMAGE, 10)]);

    /// <summary>What a step of each kind gives.</summary>
    public static readonly float[] StatGain = [1, 2, 1, 10, 1, 2, 0.5f, 2, 5, 2];

    /// <summary>The steps done of each kind. Battles ask for them with every shot.</summary>
    static int[] steps;

    /// <summary>
    /// Sets the tree right after the player's record was loaded: a node whose way is no longer complete loses its steps. The cores are counted anew from the
    /// levels that brought them, and if more were spent than there are, all come back.
    /// </summary>
    public static void InitData()
    {
        Settle(isAnew: WKEncryptedData.GetInt(GAMESTATE.FIRST_TIME_TECH) == 0);
        WKEncryptedData.SetInt(GAMESTATE.FIRST_TIME_TECH, 1);
        var earned = GetTechPointEarned();
        if (earned < GetTechPointSpent())
            Settle(isAnew: true);
        WKEncryptedData.SetInt(GAMESTATE.TECH_POINTS, earned - GetTechPointSpent());
        ItemManager.SetMaxEnergy();
    }

    public static int GetTechPoint() => WKEncryptedData.GetInt(GAMESTATE.TECH_POINTS);

    public static void AddTechPoint(int value) => WKEncryptedData.SetInt(GAMESTATE.TECH_POINTS, GetTechPoint() + value);

    public static int GetTechPointSpent() => Cost * GetStepsDone();

    public static int GetStepsDone() => Steps.Sum();

    public static int GetStepsDone(TechID tech) => Steps[(int)tech];

    /// <summary>What all steps of a kind give together.</summary>
    public static float GetTechStat(TechID tech) => StatGain[(int)tech] * Steps[(int)tech];

    public static bool IsOpen(TechNode node) => WKEncryptedData.GetInt(GAMESTATE.TECH_UNLOCK + node.ID) != 0;

    /// <summary>The steps that a node still has.</summary>
    public static int GetTechUpgradeAvailable(TechNode node) => Math.Clamp(WKEncryptedData.GetInt(KeyOfSteps(node), node.TotalUpgrade), 0, node.TotalUpgrade);

    public static bool IsComplete(TechNode node) => GetTechUpgradeAvailable(node) == 0;

    public static bool CanUpgrade(TechNode node) => IsOpen(node) && !IsComplete(node) && GetTechPoint() >= Cost;

    public static IEnumerable<TechNode> CheckUpgradableTech() => CHILD_NODES.Where(CanUpgrade);

    /// <summary>Pays for a step and takes it. False where that cannot be.</summary>
    public static bool Upgrade(TechNode node)
    {
        if (!CanUpgrade(node))
            return false;
        AddTechPoint(-Cost);
        WKEncryptedData.SetInt(GAMESTATE.TECH_ACTIVE + node.ID, 1);
        WKEncryptedData.SetInt(KeyOfSteps(node), GetTechUpgradeAvailable(node) - 1);
        steps = null;
        foreach (var next in CHILD_NODES.Where(next => next.ChildID == node.ID))
            Check(next);
        if (node.TechId == MAX_ENERGY)
            ItemManager.SetMaxEnergy();
        ItemManager.UpdateCP();
        return true;
    }

    public static void MaxAllTechs()
    {
        foreach (var node in CHILD_NODES)
        {
            WKEncryptedData.SetInt(GAMESTATE.TECH_ACTIVE + node.ID, 1);
            WKEncryptedData.SetInt(KeyOfSteps(node), 0);
        }
        Settle(isAnew: false);
        ItemManager.SetMaxEnergy();
    }

    public static void ResetAllTech()
    {
        Settle(isAnew: true);
        ItemManager.SetMaxEnergy();
    }

    [Tests("Tech")]
    static (string, Action)[] Tests() => [("10 cores", static () => AddTechPoint(10)), ("All steps done", MaxAllTechs), ("No step done", ResetAllTech)];

    static int[] Steps =>
        steps ??= [.. Enum.GetValues<TechID>().Select(static tech => CHILD_NODES.Where(node => node.TechId == tech)
            .Sum(static node => node.TotalUpgrade - GetTechUpgradeAvailable(node)))];

    static string KeyOfSteps(TechNode node) => $"{GAMESTATE.TECH_UPGRADE_AVAILABLE}{(int)node.TechId}{node.OrderId}";

    /// <summary>From the root up, so that a gap closes all above it.</summary>
    static void Settle(bool isAnew)
    {
        foreach (var node in CHILD_NODES)
        {
            if (isAnew)
                WKEncryptedData.SetInt(GAMESTATE.TECH_ACTIVE + node.ID, 0);
            Check(node);
        }
        steps = null;
    }

    static void Check(TechNode node)
    {
        var isOpen = node.ChildID < 0 || IsComplete(CHILD_NODES[node.ChildID]);
        var isActive = isOpen && WKEncryptedData.GetInt(GAMESTATE.TECH_ACTIVE + node.ID) != 0;
        WKEncryptedData.SetInt(GAMESTATE.TECH_UNLOCK + node.ID, isOpen ? 1 : 0);
        WKEncryptedData.SetInt(GAMESTATE.TECH_ACTIVE + node.ID, isActive ? 1 : 0);
        WKEncryptedData.SetInt(KeyOfSteps(node), isActive ? GetTechUpgradeAvailable(node) : node.TotalUpgrade);
    }

    /// <summary>A core for each level beyond a promotion: of ships and drones, and of their skins.</summary>
    static int GetTechPointEarned()
    {
        var earned = 0;
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            earned += Beyond(DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship), SyncDataUtil.PROMOTION_POWER, SyncDataUtil.POWER);
            for (var skin = 1; skin <= SyncDataUtil.MAX_SKIN_SHIP_NEW; skin++)
                earned += Beyond(ItemManager.GetPowerSkinShip(ship, skin), SyncDataUtil.PROMOTION_SKIN_POWER, SyncDataUtil.SKIN_POWER);
        }
        for (var drone = 1; drone <= SyncDataUtil.MAX_DRONE; drone++)
        {
            earned += Beyond(ItemManager.GetPowerMiniShip(drone), SyncDataUtil.PROMOTION_SKIN_POWER, DronePower);
            for (var skin = 1; skin <= DroneSkins; skin++)
                earned += Beyond(ItemManager.GetDroneSkinPower(drone, skin), SyncDataUtil.PROMOTION_SKIN_POWER, SyncDataUtil.SKIN_POWER);
        }
        return earned;

        static int Beyond(int level, int promotion, int top) => Math.Clamp(level, promotion, top) - promotion;
    }

    static TechNode[] Grow(params (TechID Kind, int Steps)[][] branches)
    {
        var tree = new List<TechNode> { new(0, -1, SHIP_DAMAGE, 0, 1) };
        foreach (var branch in branches)
            for (var i = 0; i < branch.Length; i++)
            {
                var (kind, steps) = branch[i];
                tree.Add(new(tree.Count, i == 0 ? 0 : tree.Count - 1, kind, tree.Count(node => node.TechId == kind), steps));
            }
        return [.. tree];
    }
}
