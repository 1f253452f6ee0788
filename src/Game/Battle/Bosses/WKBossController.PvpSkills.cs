/*
 * Gives the boss turns in which it uses a ship's skill instead of a shot. InitPvpSkills turns the
 * rows of pvpSkills into one bag of ships per skin; while _pvpSkills is empty, SwitchShotType
 * never queues a skill. Once the countdown is spent, it calls QueuePvpSkill, which draws a skin,
 * then a ship, and leaves both in queuedPvpSkill_skin and pvpSkill_lastShip. UsePvpSkill reads
 * them from there, so the draw must come first.
 */
namespace Torvane;

/// <summary>Every third change of shot, some bosses use what players send each other in matches.</summary>
public partial class WKBossController
{
    const int SwitchesBetweenSkills = 2, SkillEvolveLevel = 3;

    public WKArrayInt[] pvpSkills = [];           // the ships whose skills it has: of skin 3, 5 and 7
    public string pvpSkillAnim = "UsePvpSkill";   // without one it uses them at once
    /// <summary>
    /// SwitchShotType takes it from 2 to 1 to 0 over two changes; the third finds 0 and queues a
    /// skill.
    /// </summary>
    public int pvpSkill_countdown = SwitchesBetweenSkills;

    // By skin: all ships, those still to come, and the last one.
    readonly Dictionary<int, int[]> _pvpSkills = [];
    readonly Dictionary<int, List<int>> pvpSkill_availShips = [];
    readonly Dictionary<int, int> pvpSkill_lastShip = [];
    readonly List<int> pvpSkill_availSkins = [];
    int queuedPvpSkill_skin;

    public bool hasPvpSkills => pvpSkills.Length > 0;

    public void InitPvpSkills(bool forced)
    {
        if (pvpSkills.Length == 0 || _pvpSkills.Count > 0 && !forced)
            return;
        _pvpSkills.Clear();
        pvpSkill_availShips.Clear();
        pvpSkill_lastShip.Clear();
        pvpSkill_availSkins.Clear();
        for (var i = 0; i < pvpSkills.Length; i++)
        {
            if (pvpSkills[i] is not { array: { Length: > 0 } ships })
                continue;
            var skin = i switch { 0 => 3, 1 => 5, _ => 7 };
            _pvpSkills[skin] = ships;
            // A copy to draw from, while _pvpSkills keeps the full row for refilling.
            pvpSkill_availShips[skin] = [.. ships];
            pvpSkill_lastShip[skin] = 0;
        }
        if (_pvpSkills.Count > 0)
            TrapManager.InitInstance();
    }

    public void UsePvpSkill()
    {
        if (queuedPvpSkill_skin == 0)
            return;
        var blockChance = Player.Instance != null ? Player.Instance.bossPvpAtkBlockChance : 0;
        // A chance of 0 never blocks, even when the random value is 0. A blocked skill is spent,
        // and the countdown runs anew before the next.
        if (blockChance > 0 && blockChance >= Rand.Value)
        {
            if (GameManager.Instance is { hud: { fxAtkBlockBoss: { } effect } })
                effect.Play();
            return;
        }
        var ship = pvpSkill_lastShip[queuedPvpSkill_skin];
        TrapManager.instance.ForceActivateOppSkill(ship, queuedPvpSkill_skin, SkillEvolveLevel, 0, SyncDataUtil.SKIN_POWER);
        Log.Info($"BOSS USE PVP SKILL: ship {ship} skin {queuedPvpSkill_skin}");
    }

    void QueuePvpSkill()
    {
        pvpSkill_countdown = SwitchesBetweenSkills;
        if (pvpSkill_availSkins.Count == 0)
            pvpSkill_availSkins.AddRange(_pvpSkills.Keys);
        queuedPvpSkill_skin = Draw(pvpSkill_availSkins);
        var ships = pvpSkill_availShips[queuedPvpSkill_skin];
        if (ships.Count == 0)
            ships.AddRange(_pvpSkills[queuedPvpSkill_skin]);
        pvpSkill_lastShip[queuedPvpSkill_skin] = Draw(ships);
        if (pvpSkillAnim == "")
            UsePvpSkill();
        else
            PlayState($"P{currentPhase}_{pvpSkillAnim}");
    }

    static int Draw(List<int> from)
    {
        // The list must not be empty. One entry goes per draw, so a ship listed twice comes twice
        // per filling.
        var drawn = from.GetRandomElement();
        from.Remove(drawn);
        return drawn;
    }
}
