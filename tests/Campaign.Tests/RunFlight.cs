namespace Torvane;

/// <summary>How somebody picks his cards.</summary>
public enum Taste { Greedy, ByChance, ByElement }

/// <summary>A run of the roguelite mode, flown by a pilot who also picks the cards.</summary>
/// <param name="Waves">How many he has beaten.</param>
/// <param name="WaveSeconds">How long each of them took, without its box.</param>
/// <param name="Lost">Hits that went through in each.</param>
/// <param name="Build">What the ship was in the end.</param>
sealed record RunFlight(int Chapter, bool IsWon, int Waves, float Seconds, float[] WaveSeconds, int[] Lost, string Build)
{
    const float Longest = 2400;

    static readonly string[][] elements =
    [
        ["FireSpirit", "TrackingMissile", "MeteorShower", "SpreadThunder", "ElectricStorm", "EffectCore"],
        ["IceBallProtection", "FireSpirit", "MeteorShower", "TrackingMissile", "RangeRecipe", "EffectCore"],
        ["MachineGun", "TurretConstuction", "LaserCorp", "EnergyBall", "PowerfulRecipe", "ShipCore", "SuperLaser"],
    ];

    /// <summary>One run of whoever's progress is stored; his ship is as he has left it.</summary>
    public static RunFlight Fly(TestGame game, int chapter, Skill skill, Taste habit, int seed)
    {
        var run = RaduvizoZManager.Instance;
        run.PlayRaduvizoZ(chapter);
        Assert.True(game.RunUntil(static () => UIRaduvizoZGameplay.instance != null && GameManager.isPlaying));
        var (pilot, chance, screen, ship) = (new Pilot(skill, seed), new Random(seed), UIRaduvizoZGameplay.instance, ShipStatsManager.Instance);
        var (wave, begun, life, start) = (0, 0d, ship.Hp + ship.Armor, Time.Now);
        List<float> seconds = [];
        List<int> lost = [];
        string build = "";
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            if (screen.IsShowingCards && screen.Cards.TrueForAll(static card => !card.Host.Active || card.Interactable))
                screen.OnChooseCard(Pick([.. screen.Cards.Where(static card => card.Host.Active).Select(static card => card.Skill)],
                    habit, chance, elements[seed % elements.Length]));
            if (run.currentWave != wave)
            {
                (wave, begun) = (run.currentWave, Time.Now);
                seconds.Add(0);
                lost.Add(0);
            }
            if (wave > 0 && SpawnEnemy.GetEnemyCount() > 0)
                seconds[^1] = (float)(Time.Now - begun);
            var now = ship.Hp + ship.Armor;
            if (wave > 0 && now < life)
                lost[^1] += life - now;
            life = now;
            if (run.GameState == RaduvizoZ.CONSTANTS.GAMESTATE.WAIT_WIN)
                return true;
            if (RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>() is { } arms)
            {
                build = Tell(arms);
                ArmLedger.Count(arms);
            }
            return false;
        }, Longest), $"chapter {chapter + 1} stands still in wave {wave}");
        var isWon = GameManager.state == GameManager.State.Win;
        return new(chapter, isWon, isWon ? wave : wave - 1, (float)(Time.Now - start), [.. seconds], [.. lost], build);
    }

    static string Tell(RaduvizoZCallSkill.Post arms) =>
        string.Join(' ', arms.PlayerSkills.Prepend(arms.Weapon).Select(static skill => $"{skill.Arm}{skill.SkillLevel}"));

    static RaduvizoZSkill Pick(RaduvizoZSkill[] cards, Taste habit, Random chance, string[] wanted) => habit switch
    {
        Taste.ByChance => cards[chance.Next(cards.Length)],
        Taste.ByElement => cards.MaxBy(card => (wanted.Contains(card.Arm) ? 2 : 0) + Worth(card)),
        _ => cards.MaxBy(Worth),
    };

    /// <summary>What everybody would say: the gun, what he has already, then what acts by itself.</summary>
    static float Worth(RaduvizoZSkill card) => card.SkillLevel * 0.2f + card.SkillType switch
    {
        RaduvizoZSkill.TYPE.WEAPON => 1.6f,
        RaduvizoZSkill.TYPE.ACTIVE => 1,
        _ => card.Arm is "PowerfulRecipe" or "EnergyRecipe" or "ShipCore" or "RegenModule" or "SpectrePlate" ? 0.9f : 0.3f,
    };
}
