/*
 * Sets up the bosses of levels 4, 8, 12 and 16 as named templates, three for each level. Slot
 * wraps the boss's own template in a WKBossVariant with health, speeds and changes to single guns,
 * and marks it with BossCampain. Twins calls Slot and then makes it a pair. Number and Fan write
 * one gun change each; its path has to match the object names in the boss's build.
 */
namespace Torvane;

/// <summary>The bosses that end every fourth level, each in three difficulties. All that differs between these stands here.</summary>
static class CampaignBosses
{
    [Template("DataBossCampaign/LevelBoss4-1")]
    static SceneObject Level4Medium() => Slot("LevelBoss4-1", "LanternMoth", health: 1150);

    [Template("DataBossCampaign/LevelBoss4-2")]
    static SceneObject Level4Hard() => Slot("LevelBoss4-2", "LanternMoth", health: 1650, bullets: 1.15f, tempo: 1.1f, shots:
    [
        Fan("WingL/Guns/AimL", ways: 5), Fan("WingR/Guns/AimR", ways: 5),
    ]);

    /// <summary>
    /// Flash gets 9 ways in 3 lines, 27 bullets; at 12 between neighbours the fan spans 8 times 12,
    /// or 96.
    /// </summary>
    [Template("DataBossCampaign/LevelBoss4-3")]
    static SceneObject Level4Crazy() => Slot("LevelBoss4-3", "LanternMoth", health: 2100, bullets: 1.3f, tempo: 1.2f, shots:
    [
        Fan("WingL/Guns/AimL", ways: 5, lines: 2), Fan("WingR/Guns/AimR", ways: 5, lines: 2),
        Fan("WingL/Guns/DustL", ways: 8, between: 13), Fan("WingR/Guns/DustR", ways: 8, between: 13),
        Fan("Tail/Guns/Flash", ways: 9, lines: 3, between: 12),
    ]);

    [Template("DataBossCampaign/LevelBoss8-1")]
    static SceneObject Level8Medium() => Slot("LevelBoss8-1", "FurnaceCrab", health: 1650);

    /// <summary>
    /// With the prefix of Slot, the first path reads Boss/Body/ArmL/Claw/Guns/StreamL, which are
    /// the names FurnaceCrab gives in Arm.
    /// </summary>
    [Template("DataBossCampaign/LevelBoss8-2")]
    static SceneObject Level8Hard() => Slot("LevelBoss8-2", "FurnaceCrab", health: 2300, bullets: 1.15f, tempo: 1.1f, shots:
    [
        Number("ArmL/Claw/Guns/StreamL", 8), Number("ArmR/Claw/Guns/StreamR", 8), Fan("Spit", ways: 5, between: 26), Number("Heart/Guns/Beat", 20),
    ]);

    [Template("DataBossCampaign/LevelBoss8-3")]
    static SceneObject Level8Crazy() => Slot("LevelBoss8-3", "FurnaceCrab", health: 2900, bullets: 1.3f, tempo: 1.2f, shots:
    [
        Number("ArmL/Claw/Guns/StreamL", 12), Number("ArmR/Claw/Guns/StreamR", 12), Fan("Spit", ways: 5, between: 26), Fan("Needles", ways: 4, lines: 3),
        Fan("Steam", ways: 6, lines: 15, between: 17), Number("Heart/Guns/Beat", 24),
        Fan("ArmL/Claw/Guns/BladesL", ways: 5, lines: 3, between: 20), Fan("ArmR/Claw/Guns/BladesR", ways: 5, lines: 3, between: 20),
    ]);

    [Template("DataBossCampaign/LevelBoss12-1")]
    static SceneObject Level12Medium() => Slot("LevelBoss12-1", "MaskedRegent", health: 1750);

    [Template("DataBossCampaign/LevelBoss12-2")]
    static SceneObject Level12Hard() => Slot("LevelBoss12-2", "MaskedRegent", health: 2400, bullets: 1.15f, tempo: 1.1f, shots:
    [
        Fan("HandL/Guns/WaveL", ways: 4, lines: 2), Fan("HandR/Guns/WaveR", ways: 4, lines: 2), Number("Swirl", 22),
    ]);

    [Template("DataBossCampaign/LevelBoss12-3")]
    static SceneObject Level12Crazy() => Slot("LevelBoss12-3", "MaskedRegent", health: 3000, bullets: 1.3f, tempo: 1.2f, shots:
    [
        Fan("HandL/Guns/WaveL", ways: 5, lines: 3, between: 22), Fan("HandR/Guns/WaveR", ways: 5, lines: 3, between: 22), Number("Swirl", 24), Number("Counterswirl", 18),
        Number("MaskL/Guns/TearsL", 3), Number("MaskR/Guns/TearsR", 3), Number("Skull/Guns/Verdict", 14), Fan("Skull/Guns/Gaze", ways: 5),
    ]);

    /// <summary>
    /// A tempo of 0.8 is not above 1, so Slot gives this pair the idle range 1 to 2, as it does for
    /// the other medium bosses.
    /// </summary>
    [Template("DataBossCampaign/LevelBoss16-1")]
    static SceneObject Level16Medium() => Twins("LevelBoss16-1", health: 205, bullets: 0.76f, tempo: 0.8f, shots:
    [
        Number("Skull/Guns/Petals", 56), Number("Skull/Guns/Ray", 7), Number("Skull/Guns/Verdict", 8), Number("Spin", 40),
    ]);

    /// <summary>
    /// No shots are given, so Slot passes an empty list and no single gun is changed; health and
    /// speeds are.
    /// </summary>
    [Template("DataBossCampaign/LevelBoss16-2")]
    static SceneObject Level16Hard() => Twins("LevelBoss16-2", health: 430, bullets: 1.15f, tempo: 1.1f);

    [Template("DataBossCampaign/LevelBoss16-3")]
    static SceneObject Level16Crazy() => Twins("LevelBoss16-3", health: 600, bullets: 1.3f, tempo: 1.2f);

    /// <param name="health">Of each of them.</param>
    static SceneObject Twins(string name, float health, float bullets = 1, float tempo = 1, WKBossVariant_ShotSetting[] shots = null)
    {
        // Slot has already added the variant, so it is fetched again and set up for two. The
        // health is not split: 430 each makes 860 for the pair.
        var slot = Slot(name, "TwinRegent", health, bullets, tempo, shots);
        var twins = slot.Get<WKBossVariant>();
        (twins.spawnCount, twins.duoBoss_posOffset, twins.duoBoss_posMult) = (2, new(1.5f, 0), 0.2f); // so their outer hands stay on the field
        return slot;
    }

    /// <summary>
    /// Sets the bullet count alone; wayNum and betweenAngle keep the defaults of their class.
    /// </summary>
    static WKBossVariant_ShotSetting Number(string path, int bullets) => new() { path = path, bulletNum = bullets };

    /// <summary>
    /// bulletNum is the total, not the bullets of a line: 6 ways in 15 lines make 90.
    /// </summary>
    static WKBossVariant_ShotSetting Fan(string path, int ways, int lines = 1, int between = -1) =>
        new() { path = path, bulletNum = ways * lines, wayNum = ways, betweenAngle = between };

    static SceneObject Slot(string name, string boss, float health, float bullets = 1, float tempo = 1, WKBossVariant_ShotSetting[] shots = null) => new(name)
    {
        new WKBossVariant
        {
            // The last character of the name is the difficulty: LevelBoss12-3 gives '3' - '0', or
            // 3. A name must therefore end in one digit.
            prefab = new($"Bosses/{name}", () => BossKit.Dress(Content.Load("Bosses/" + boss).Build(), name[^1] - '0')),
            maxHP = health,
            bulletSpeedMult = bullets,
            animSpeedMult = tempo,
            idleRange = tempo > 1 ? [1, 1] : [1, 2],
            pathPrefix = "Boss/Body/",
            shotSettings = shots ?? [],
        },
        new BossCampain(),
    };
}
