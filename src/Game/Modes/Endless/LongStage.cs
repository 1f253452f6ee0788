using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// What a long stage of the endless mode has besides its waves, in another order each time: captains and gunners among the others, dangers of the field,
/// help to take along, and in each act, which is as far as the next boss, a mini-boss and a swarm that draws pictures.
/// </summary>
sealed class LongStage
{
    /// <summary>Counted from 0. The acts after it are as hard.</summary>
    const int ThirdAct = 2;

    /// <summary>Who shoots in a way of his own is of silver, who draws is of ice, and who comes down to the ship is red: one sees them among the others.</summary>
    static readonly HullPaint silver = Region.Painted(new() { Grey = 0.9f, Flash = 0.25f, FlashColor = Color.White }, "#FF3A3A"),
        ice = Region.Painted(new() { Grey = 1, Tint = Color.Hex("#8FE8FF"), Flash = 0.45f, FlashColor = Color.Hex("#7FE0FF") }, "#E0FAFF"),
        red = Region.Painted(new() { Grey = 1, Tint = Color.Hex("#FF3030"), Flash = 0.3f, FlashColor = Color.Hex("#FF1020") }, "#FFE890");

    readonly string[] dangers = ["Stings", "AcidRain", "Crickets", "Whirlpools", "Vents", "Webs"],
        gunners = ["star", "spider", "twin", "viper", "spitter"],
        helps = ["SupportGun", "SupportLaser", "SupportFlame"],
        captains = ["carrier", "regent", "bastion", "marshal"];

    /// <summary>Waves of the campaign whose swarms draw something.</summary>
    internal readonly string[] pictures =
    [
        "Level101-9", "Level129-7", "Level132-1", "Level140-7", "Level166-9", "Level166-10", "Level183-7", "Level184-9", "Level196-1",
    ];

    /// <summary>Mini-bosses by their numbers. Those are missing who are young forms of the first long stages' bosses.</summary>
    readonly int[] guests = [4, 8, 9, 11, 17, 18, 19];

    /// <summary>So many waves before its boss the mini-boss of an act comes.</summary>
    readonly int[] toBosses = [5, 6, 7];

    readonly int rescue = Rand.Range(1, 3);

    /// <summary>The present wave, and the last one with power for the weapon.</summary>
    SpawnEnemy now, bearing;

    /// <summary>Bosses that came so far, and captains.</summary>
    int bosses, led;

    public LongStage()
    {
        dangers.Shuffle();
        gunners.Shuffle();
        helps.Shuffle();
        captains.Shuffle();
        pictures.Shuffle();
        guests.Shuffle();
        toBosses.Shuffle();
    }

    /// <summary>A mini-boss is here.</summary>
    public bool HasGuest => now != null && now.guest != null;

    /// <summary>Seconds until the enemies of the wave begin to tire. The great ones are beaten by the player, not by the clock.</summary>
    public float Patience => HasGuest || now is { isFinale: true } ? 12 : 6;

    /// <summary>A mini-boss is here, or he or a boss comes soon. Then there is no super power any more, with which he would fall at once.</summary>
    public bool IsNearGreatOne => HasGuest
        || EndlessLevelGenerator.Instance.ToBoss(LevelManager.GetWaveIndex()) is var left && (left is >= 1 and <= 3 || left - GuestToBoss is 1 or 2);

    /// <summary>How many waves before the present act's boss its mini-boss comes.</summary>
    int GuestToBoss => toBosses[bosses % toBosses.Length];

    /// <summary>The present one. A stage of two acts begins with the second.</summary>
    int Act => Math.Min(bosses + (EndlessLevelGenerator.Instance.levels.Count(static wave => wave.isBossWave) == 2 ? 1 : 0), ThirdAct);

    /// <summary>
    /// Somebody special is enough for a wave; in the others the field itself is a danger. Some fly ahead of the waves next to a boss, and of all where the
    /// player is stronger than they are.
    /// </summary>
    /// <param name="bosses">That came so far.</param>
    public void Prepare(SpawnEnemy spawner, int wave, int bosses, bool isAhead)
    {
        const int Openings = 2, Most = 32, EachGunner = 6, EachLater = 4, FromSwarm = 1, NearBoss = 4;
        (now, this.bosses, spawner.mostLeft) = (spawner, bosses, 0.8f);
        var enemies = spawner.eData?.AsArray() ?? [];
        if (wave >= Openings && WaveRows.FromBothSides(enemies) is { Count: <= Most } doubled)
            enemies = doubled;
        spawner.eData = spawner.ePathData = WaveRows.With(enemies, gunners[wave % gunners.Length], Act == 0 ? EachGunner : EachLater);
        var (left, isBehindBoss) = (EndlessLevelGenerator.Instance.ToBoss(wave), wave > 0 && EndlessLevelGenerator.Instance.ToBoss(wave - 1) == 0);
        if (wave >= Openings && left == GuestToBoss)
            Invite();
        else if (wave >= Openings && left == GuestToBoss - FromSwarm)
            Draw(wave);
        else
        {
            if (wave == rescue)
                spawner.hazard = Content.Load("Hazards/Castaway");
            else if (isBehindBoss)
                spawner.hazard = Content.Load("Hazards/" + helps[bosses % helps.Length]);
            else
                Endanger(wave, isAhead);
            if (wave >= Openings)
                Lead(wave);
        }
        if (isBehindBoss || left < NearBoss || isAhead)
            Outriders.Send();
    }

    /// <summary>A mini-boss joins in. His company comes again and again.</summary>
    void Invite()
    {
        const float Health = 0.5f, HealthOfAct = 0.3f, Tempo = 1.3f;
        const int Company = 40, CompanyOfAct = 30;
        var number = guests[bosses % guests.Length];
        now.guest = Content.Load($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + number}-1").Build();
        LevelManager.SetBossHP(now.guest, (Health + HealthOfAct * Act) * DifficultyCurve.Here.Boss, 0, animSpdMult: Tempo);
        now.encores = (Company + CompanyOfAct * Act) / Math.Max(1, now.eData.AsArray().Count);
        MiniBossForm.Announce(number, 1);
        now.guest.Place();
    }

    /// <summary>A great one flies in among them, and fires in figures. There is one at a time.</summary>
    void Lead(int wave)
    {
        const float Health = 0.9f, Aside = 1.6f, Height = 4.2f, After = 1.5f;
        const int Places = 3;
        if (now.eData.AsArray().Any(static record => record["bigEnemy"]?.ToInt() > 0) || GameManager.aliveEnemies.Exists(static enemy => enemy.bigEnemy != 0))
            return;
        var captain = WaveRows.One(captains[led++ % captains.Length], Health * DifficultyCurve.Here.InWave(wave), new(Aside * (wave % Places - 1), Height));
        captain["delayTimeStart"] = After;
        now.eData.AsArray().Add(captain.DeepClone());
    }

    /// <summary>At the end of the wave comes a swarm that the campaign will show again, much later.</summary>
    void Draw(int wave)
    {
        const float Health = 3;
        var name = pictures[bosses % pictures.Length];
        var (file, number) = LevelContent.FindWave(name);
        now.finale = (SwarmOf(name), now.hpMult * Health * DifficultyCurve.Here.InWave(wave) / DifficultyCurve.Of(file.Level).InWave(number - 1));
    }

    /// <summary>Those of a wave who draw, below the lives and the prize.</summary>
    internal static JsonArray SwarmOf(string wave)
    {
        const float Lower = 0.6f;
        JsonArray swarm = [.. WaveRows.Read(wave).AsArray().Where(static record => record.ContainsKey("isMoveType2")).Select(static record => record.DeepClone())];
        foreach (var record in swarm)
            foreach (var (key, height) in record.AsObject().Where(static said => said.Key[0] == 'y').ToList())
                record[key] = height.ToFloat() - Lower;
        return swarm;
    }

    /// <summary>Every boss brings more dangers. From the third act on, and for who is far ahead, there are two at a time.</summary>
    void Endanger(int wave, bool isAhead)
    {
        const int First = 2, TwoFrom = 10;
        if (now.hazard != null || wave < First)
            return;
        now.hazard = Content.Load("Hazards/" + dangers[wave % Math.Min(2 * bosses + 3, dangers.Length)]);
        if (Act == ThirdAct || isAhead && wave >= TwoFrom)
            now.hazards = 2;
    }

    /// <summary>They come close together. One of them at most brings power, if the weapon is behind, and few come who silence the guns.</summary>
    public void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index, bool isBehind)
    {
        const float Haste = 0.75f;
        flight.delayTimeStart *= Haste;
        if (record.isFrozenAttack && index % 3 != 0)
            (record.isFrozenAttack, record.typeEnemy) = (false, 0);
        if (wave.isFinale || IsNearGreatOne && record.dropBonusEnemy == (int)DropBonusEnemy.super)
            record.dropBonusEnemy = 0;
        if (record.dropBonusEnemy != (int)DropBonusEnemy.bullet)
            return;
        if (isBehind && bearing != wave)
            bearing = wave;
        else
            record.dropBonusEnemy = 0;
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
        else if (enemy.isFlyAttack || enemy.spawnEnemy is { isMiniWave: true })
            enemy.TakePaint(red);
    }

    /// <summary>
    /// With a captain all shots go, and leave coins. The last one of a swarm leaves power for the weapon, or coins where that is full.
    /// </summary>
    public void OnKill(Enemy enemy, bool isFull)
    {
        const int Coins = 60;
        if (enemy.bigEnemy != 0)
        {
            LevelManager.TurnBulletsIntoCoins();
            PhaseWave.Send(enemy.VisualTransform.Position);
        }
        if (enemy.spawnEnemy is not { isFinale: true, HasAll: true } wave || GameManager.aliveEnemies.Exists(other => other != enemy && other.spawnEnemy == wave))
            return;
        if (isFull)
            Spoils.Pour(Coins);
        else
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, enemy.VisualTransform.Position, -1);
    }

    /// <summary>Who beats a mini-boss has beaten his company, too, and is protected for a moment. Where one of a pair is left, that one tires anew.</summary>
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
}
