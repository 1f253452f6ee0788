/*
 * Checks that attacks start a sound of their own. The listener added in the constructor collects
 * the names of started sounds in the shared set heard; the tests clear it around an attack and
 * then look for a name that is not among others. One test strikes with the attacks and drones of
 * duels, the other lets a boss go through its phases and files sounds under the clip being played.
 * Both call Begin first, for a ship that neither dies nor shoots.
 */
namespace Torvane.Tests;

/// <summary>What attacks the ship is heard as well as seen.</summary>
public sealed class HeardTests : IDisposable
{
    /// <summary>Signs, and what the ship itself is heard by.</summary>
    static readonly HashSet<string> others = ["Warning Tick", "Grenade_explosion", "Hit Player", "BrokenGun", "Boss Roar", "Boss Sigh", "Boss Intro"];

    readonly TestGame game = new();
    readonly HashSet<string> heard = [];

    public HeardTests() => Audio.Started += (sound, _, _) => heard.Add(sound.Name);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_attack_of_another_player_is_heard()
    {
        Begin(1, "Level");
        LevelManager.Instance.Host.SetActive(false);
        // It hangs beside the level manager, not below it, because that one's host has just been
        // switched off.
        EnemyPages.Bring("EnemySquid", 0, new(1.6f, 5), LevelManager.Instance.Transform.Parent, hp: 100_000_000);
        TrapManager.InitInstance();
        List<string> silent = [];
        foreach (var attack in PvpAttack.All)
            Meet(attack.Picture, () => attack.Strike(1));
        for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
            for (var skin = 2; skin <= 6; skin += 2)
                Meet($"drone {drone}/{skin}", () => TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin, 0));
        Assert.Empty(silent);

        void Meet(string name, Action strike)
        {
            const double Lasts = 14;
            game.Run(1);
            heard.Clear();
            strike();
            game.Run(Lasts);
            // All is true of an empty set, so complete silence is reported like a strike with
            // nothing but signs.
            if (heard.All(others.Contains))
                silent.Add(name);
        }
    }

    /// <summary>On Hard, where they know most.</summary>
    [Theory, MemberData(nameof(CampaignBossTests.EachBoss), MemberType = typeof(CampaignBossTests)), Trait("Category", "Long")]
    public void Each_attack_of_a_boss_is_heard(int level)
    {
        const double Phase = 70, After = 2;
        GameManager.difficultLevelBoss = 3;
        Begin(level, "BossCampaign");
        var boss = WKBossController.instances[0];
        Dictionary<string, bool> attacks = [];
        for (var phase = 0; phase < boss.phaseShots.Length && boss.currentPhase == phase; phase++)
        {
            var (attack, ends) = ("", 0d);
            for (var end = Time.Now + Phase; Time.Now < end;)
            {
                game.Step();
                // A clip "P0_S1_x" would be filed as "P0_S1"; names whose second part is not S and
                // one digit are passed over. Each step of the clip moves the end, so its sounds
                // count until 2 s after it.
                if (boss.currentClipName.Split('_') is [_, ['S', >= '0' and <= '9'], ..] clip)
                    (attack, ends) = ($"{clip[0]}_{clip[1]}", Time.Now + After);
                if (Time.Now < ends)
                    attacks[attack] = attacks.GetValueOrDefault(attack) || !heard.All(others.Contains);
                // Cleared at each step, so that a sound counts only for the attack whose time is
                // running; once true, an entry stays true.
                heard.Clear();
            }
            boss.KillCurrentPhase(false);
            game.Run(4);
        }
        Assert.DoesNotContain(attacks, static attack => !attack.Value);
    }

    void Begin(int level, string scene)
    {
        GameManager.levelScene = level;
        game.Load(scene);
        game.Run(3);
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
    }
}
