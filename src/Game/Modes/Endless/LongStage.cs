using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// What a long stage of the endless mode has besides its waves, in another order each time: gunners among the others, dangers of the field, and between two
/// bosses somebody to rescue, swarms that draw pictures, and a mini-boss.
/// </summary>
sealed class LongStage
{
    /// <summary>So many fly at most.</summary>
    const int Most = 40;

    /// <summary>It begins behind so many bosses.</summary>
    const int ThirdAct = 2;

    /// <summary>Who shoots in a way of his own is of silver, and who draws is of ice: one sees them among the others.</summary>
    static readonly HullPaint silver = Region.Painted(new() { Grey = 0.9f, Flash = 0.25f, FlashColor = Color.White }, "#FF3A3A"),
        ice = Region.Painted(new() { Grey = 1, Tint = Color.Hex("#8FE8FF"), Flash = 0.45f, FlashColor = Color.Hex("#7FE0FF") }, "#E0FAFF");

    internal readonly string[] dangers = ["Stings", "AcidRain", "Crickets", "Whirlpools", "Vents", "Thunderheads", "Webs"],
        gunners = ["star", "spider", "twin", "viper", "spitter"],
        helps = ["SupportGun", "SupportLaser", "SupportFlame"],
        pictures =
        [
            "Level101-9", "Level129-7", "Level132-1", "Level140-7", "Level166-9", "Level166-10",
            "Level174-6", "Level183-7", "Level184-9", "Level191-3", "Level192-1", "Level196-1", "Level200-9",
        ];

    /// <summary>Mini-bosses by their numbers.</summary>
    readonly int[] guests = [4, 8, 9, 11, 15, 16, 17, 18, 19, 20];

    /// <summary>So many waves before a boss comes a mini-boss, by acts.</summary>
    readonly int[] toBosses = [3, 4, 5];

    readonly int firstRescue = Rand.Range(1, 3);

    /// <summary>The present wave.</summary>
    SpawnEnemy now;

    int drawn;

    public LongStage()
    {
        dangers.Shuffle();
        gunners.Shuffle();
        helps.Shuffle();
        pictures.Shuffle();
        guests.Shuffle();
        toBosses.Shuffle();
    }

    public bool HasGuest => now != null && now.guest != null;

    /// <summary>One event is enough for a wave, or the field itself is a danger. Who is far ahead meets more of both.</summary>
    /// <param name="bosses">That came so far.</param>
    public void Prepare(SpawnEnemy spawner, int wave, int bosses, bool isAhead)
    {
        const int FromBothSides = 2, Openings = 2, Each = 6;
        now = spawner;
        var toBoss = toBosses[bosses % toBosses.Length];
        var enemies = spawner.eData?.AsArray() ?? [];
        if (wave >= FromBothSides && WaveRows.FromBothSides(enemies) is { Count: <= Most } doubled)
            enemies = doubled;
        spawner.eData = spawner.ePathData = WaveRows.With(enemies, gunners[wave % gunners.Length], Each);
        if (wave >= Openings && IsBeforeBoss(wave, toBoss))
            Invite(bosses);
        else if (wave >= Openings && (IsBeforeBoss(wave, toBoss - 2) || IsBeforeBoss(wave, toBoss + 2)))
            Draw(wave);
        else
        {
            if (wave == firstRescue)
                spawner.hazard = Content.Load("Hazards/Castaway");
            else if (bosses > 0 && IsBeforeBoss(wave, toBoss + 3))
                spawner.hazard = Content.Load("Hazards/" + helps[bosses % helps.Length]);
            else
                Endanger(wave, bosses, isAhead);
            for (var figures = Vanguard(wave, bosses) + (isAhead ? 1 : 0); figures > 0; figures--)
                Outriders.Send();
        }
    }

    static bool IsBeforeBoss(int wave, int waves) => EndlessLevelGenerator.Instance.ShowSpinEndless(wave + waves);

    /// <summary>How many figures fly ahead of a wave: more in each act, and more towards its end.</summary>
    static int Vanguard(int wave, int bosses) =>
        bosses + (Enumerable.Range(1, 3).Any(next => IsBeforeBoss(wave, next)) ? 1 : Enumerable.Range(4, 4).Any(next => IsBeforeBoss(wave, next)) ? 0 : -1);

    /// <summary>A mini-boss joins in. His company comes again and again.</summary>
    void Invite(int bosses)
    {
        const float Health = 0.8f, HealthOfAct = 0.5f, Tempo = 1.3f;
        const int Company = 120;
        var number = guests[bosses % guests.Length];
        now.guest = Content.Load($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + number}-1").Build();
        LevelManager.SetBossHP(now.guest, (Health + HealthOfAct * Math.Min(bosses, ThirdAct)) * DifficultyCurve.Here.Boss, 0, splitHpMultiBoss: false, animSpdMult: Tempo);
        now.encores = Company / Math.Max(1, now.eData.AsArray().Count);
        MiniBossForm.Announce(number, 1);
        now.guest.Place();
    }

    /// <summary>At the end of the wave comes a swarm that the campaign will show again, much later.</summary>
    void Draw(int wave)
    {
        const float Health = 3;
        var name = pictures[drawn++ % pictures.Length];
        var (file, number) = LevelContent.FindWave(name);
        var strength = Health * DifficultyCurve.Here.InWave(wave) / DifficultyCurve.Of(file.Level).InWave(number - 1);
        now.finale = (SwarmOf(name), strength * now.hpMult);
    }

    /// <summary>Those of a wave who draw.</summary>
    internal static JsonArray SwarmOf(string wave) =>
        [.. WaveRows.Read(wave).AsArray().Where(static record => record.ContainsKey("isMoveType2")).Select(static record => record.DeepClone())];

    /// <summary>Every boss brings more dangers. In the third act, and for who is far ahead, there are two at a time.</summary>
    void Endanger(int wave, int bosses, bool isAhead)
    {
        const int First = 3, TwoFrom = 15;
        if (now.hazard != null || wave < First)
            return;
        now.hazard = Content.Load("Hazards/" + dangers[wave % Math.Min(2 * bosses + 3, dangers.Length)]);
        if (bosses == ThirdAct || isAhead && wave >= TwoFrom)
            now.hazards = 2;
    }

    /// <summary>Who beats a mini-boss has beaten his company, too, and is protected for a moment. Where one of a pair is left he begins afresh.</summary>
    public void OnBossKill()
    {
        const float Protected = 8;
        if (!HasGuest)
        {
            LevelManager.Instance.RestartClock();
            return;
        }
        now.encores = 0;
        OpeningBubble.Renew(Protected);
    }

    /// <summary>Nobody harms a swarm before one has seen what it draws.</summary>
    public void Welcome(Enemy enemy)
    {
        const float Forming = 3;
        if (enemy.spawnEnemy is { isFinale: true })
        {
            enemy.TakePaint(ice);
            enemy.SetShielProtecedEne(true);
            enemy.After(Forming, () => enemy.SetShielProtecedEne(false));
        }
        else if (Array.Exists(gunners, kind => WaveTables.Kind(kind)["typeEnemy"].ToInt() == enemy.typeEnemy))
            enemy.TakePaint(silver);
    }

    /// <summary>The last one of a swarm leaves power for the weapon.</summary>
    public void OnKill(Enemy enemy)
    {
        if (enemy.spawnEnemy is { isFinale: true, HasAll: true } wave && !GameManager.aliveEnemies.Exists(other => other != enemy && other.spawnEnemy == wave))
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, enemy.VisualTransform.Position, -1);
    }

    /// <summary>Seconds until its enemies begin to tire. The great ones are beaten by the player, not by the clock.</summary>
    public float PatienceOfWave => HasGuest || now is { isFinale: true } ? 12 : 6;
}
