namespace Torvane;

/// <summary>How strong the enemies of a kind of battle are, and what they may do.</summary>
abstract partial class BattleMode
{
    // Who comes.

    /// <summary>Who flies in its waves, where a record and its flight ask for nobody else.</summary>
    public virtual string EnemyOf(EnemyObject record) => record.isV2Behave ? "EnemyNewV2" : "EnemyNew";

    /// <summary>Which enemies of a wave carry something that glows, by their place in it.</summary>
    public virtual IReadOnlyCollection<int> ChooseBearers(int enemies) => [];

    /// <summary>A ship in its winter costume meets enemies that carry gifts.</summary>
    public virtual bool HasGiftBearers => false;

    /// <summary>Bombers drop beside the waves.</summary>
    public virtual bool HasBombers => false;

    /// <summary>Waves are harder the more difficulty was chosen, and the more the player has shown that he can bear.</summary>
    public virtual bool HardensWaves => false;

    /// <summary>On the harder difficulties bosses know attacks that they did not have in their missions.</summary>
    public virtual bool HasLearnedBosses => false;

    /// <summary>Whether its bosses take in attacks of their other phases, the longer one lasts.</summary>
    public virtual bool MixesPhases => false;

    /// <summary>Its bosses fire as they come in, and spare nobody as the first ones of the campaign do.</summary>
    public virtual bool HastensBosses => false;

    /// <summary>The last word on each enemy of a wave.</summary>
    public virtual void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) { }

    /// <summary>An enemy of a wave is there, and about to fly.</summary>
    public virtual void Welcome(Enemy enemy) { }

    /// <summary>The look of this battle's enemies, where it is one of its own.</summary>
    public virtual void Paint(Enemy enemy)
    {
        if (enemy.isMiniWave && enemy.imgChange != null)
            enemy.imgChange.ChangeAll(1, false);
    }

    public virtual float EnemySize => 1;

    // Their health.

    /// <summary>How strong the enemies of this place are.</summary>
    public virtual DifficultyCurve Curve => DifficultyCurve.Of(GameManager.levelScene);

    /// <summary>What its record says, where the battle does not know better.</summary>
    public virtual int BaseHealth(EnemyObject record) => record.hp;

    /// <summary>Health that each enemy of a wave has besides, and each rock.</summary>
    public virtual (int OfEnemies, int OfRocks) HealthBonus(int wave) => default;

    public virtual int HealthOf(int hp, int bonus) => hp + bonus;

    /// <summary>What the battle makes of an enemy's health in the end.</summary>
    public virtual float HealthFactor(Enemy enemy) => 1;

    /// <summary>In percent, how much more all have for who wins often; null where nobody counts that.</summary>
    public virtual float? HealthForWinners => null;

    /// <summary>How much of the health of a level's boss a mini-boss has that takes its place.</summary>
    public virtual float GuestBossShare => 0.4f;

    /// <summary>The mode itself says how strong a boss is, after it has come.</summary>
    public virtual bool TunesBosses => false;

    /// <summary>Multiplies all that they suffer.</summary>
    public virtual float Harm => 1;

    /// <summary>The longer a wave lasts the less it withstands, from so many seconds on: nobody shall wait for its last enemies.</summary>
    /// <param name="pace">In how many seconds it suffers once more as much.</param>
    protected static float Tire(float after, float afterWithBoss, float pace = 4) =>
        LevelManager.Instance is { } waves && waves != null ? 1 + Math.Max(0, waves.WaveSeconds - (waves.isBossWave ? afterWithBoss : after)) / pace : 1;

    // Their attacks.

    protected const float FastestBullet = 6.5f;

    /// <summary>Those who fire do so more often and faster, the hotter it is, and so does a part of the others, from 0 to 1.</summary>
    /// <param name="fastest">Of their bullets. Slower ones are more at a time.</param>
    protected static void Heat(EnemyObject record, float heat, float others = 1, float fastest = FastestBullet)
    {
        const float SlowestBullet = 3;
        if (!record.isFire && others < 1 && Rand.Value >= others)
            return;
        if (!record.isFire)
            (record.isFire, record.isLoop, record.delayStartFire, record.timeLoop) = (true, true, Rand.Range(0.5f, 3), Rand.Range(3f, 5));
        // Never so often that nobody gets below them any more.
        record.timeLoop = Math.Max(Math.Min(record.timeLoop, 18f / heat), record.timeLoop / (1 + 0.25f * heat));
        record.speedBullet = Math.Min(fastest, Math.Max(SlowestBullet, record.speedBullet) * (0.8f + 0.15f * heat));
    }

    /// <summary>The part of their shots that is fired.</summary>
    public virtual float PartOfShots => 1;

    /// <summary>How much faster than usual they fire.</summary>
    public virtual float FireRate => 1;

    /// <summary>What a plain shot is, where not the enemy's own bullet.</summary>
    public virtual string Bullet => null;

    /// <summary>How likely it has a special attack: in percent, the fields of the enemy that begin with max.</summary>
    public virtual void ChooseAttacks(Enemy enemy) { }

    /// <summary>In percent, how often one bursts into bullets as it goes although nothing has told so.</summary>
    public virtual float HiddenBursts => 0;

    /// <summary>How its enemies leave their formation for a dive.</summary>
    public virtual void PlanDives(EnemyAttackDesign design) { }

    public virtual void PlanDivesOfWave(EnemyAttackDesign design) => design.DrawWave();

    /// <summary>What its enemies may do besides flying and firing.</summary>
    public virtual bool May(EnemyTrick trick) => true;

    /// <summary>What part of its health a stroke that clears the field takes from an enemy; 0 is none.</summary>
    public virtual float SweepShare => 0.1f;

    /// <summary>A boss that counts among its wave, as other enemies do.</summary>
    public virtual bool CountsBosses => false;

    /// <summary>A boss has come.</summary>
    public virtual void OnBossComes(WKBossVariant boss) { }

    /// <summary>How small enemies go, by the name of an explosion; null is as usual.</summary>
    public virtual string Explosion => null;

    // Rocks.

    public virtual string Rock => "Rock";

    /// <summary>How likely a rock bursts as it goes, and a large one is of iron or explodes, in percent.</summary>
    public virtual (float Bursts, float Iron, float Explodes) Rocks(int wave) => default;

    public virtual float HealthOfRock(float hp, int bonus) => hp;

    /// <summary>A hen that no wave has brought.</summary>
    public virtual float HealthOfHen(float hp, int wave) => hp;

    /// <summary>The harder the difficulty, the more the waves tell.</summary>
    public virtual void Harden(Stone rock, int wave) => rock.hp *= 1 + 0.2f * GameManager.difficultLevelCampaign * wave;
}
