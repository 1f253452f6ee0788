/*
 * Sleeps inactive until StartSpawn reads the records and starts one SPawn routine per rock, so
 * that their delays run side by side. Each routine counts itself off once its rock is out, and the
 * one that brings the count to zero opens the end phase. From then on CheckDestroy ends the wave
 * when no stone lives, and OnFrame ends it after LongestEnd seconds of play even if some do.
 */
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>A wave of rocks: each record is one rock that enters above the screen at its time.</summary>
public sealed class SpawnRock : BaseSpawner
{
    const string Electric = "ElectricRock";
    const float FirstCheck = 3, CheckPeriod = 0.5f, LongestEnd = 6;

    public string nameData;
    public Vector2 posSpawn = new(0, 8);

    public JsonNode rockData { get => field ??= Load(loadData, nameData); set; }
    public int count;                      // still to come
    public int hpBonus;                    // health that each has besides its own
    public Stone stone;                    // the last one

    public bool checkTime, startCheckEnd;
    public float checkt;                   // seconds since the start of the wave
    public float sec;                      // seconds of play since its last rock

    static GameManager Battle => GameManager.Instance;

    public static JsonNode loadData(string fileName) => WaveRows.ReadRocks(fileName);

    protected override void OnBegin() => Host.SetActive(false);

    public override void StartSpawn()
    {
        List<StoneObject> rocks;
        // The whole list is read before any rock starts, so one broken record gives up the wave
        // instead of leaving it half sent.
        try
        {
            rocks = rockData is JsonArray records ? [.. records.Select(StoneObject.Read)] : [];
        }
        catch (Exception exception)
        {
            GiveUp(exception.Message);
            return;
        }
        if (rocks.Count == 0)
        {
            GiveUp($"there are no rocks \"{nameData}\".");
            return;
        }
        CheckCustomizeHP();
        checkTime = true;
        checkt = 0;
        count = rocks.Count;
        foreach (var rock in rocks)
            Run(SPawn(rock));
        BringHazards();
    }

    public void CheckCustomizeHP()
    {
        // Without a battle or a level manager hpBonus keeps its value, zero unless set from
        // outside.
        if (Battle != null && LevelManager.instanceExists)
            hpBonus = Battle.Mode.HealthBonus(LevelManager.Instance.coutWave).OfRocks;
    }

    public void CheckDestroy()
    {
        if (GameManager.state == GameManager.State.Playing && GameManager.aliveStones.Count == 0)
            Host.Destroy();
    }

    protected override void OnFrame()
    {
        // This clock runs on through a lost battle, which the sum after a revive in SPawn relies
        // on; sec stands still then.
        if (checkTime)
            checkt += Time.Delta;
        if (!startCheckEnd || GameManager.state != GameManager.State.Playing)
            return;
        sec += Time.Delta;
        if (sec < LongestEnd)
            return;
        startCheckEnd = false;
        Host.Destroy();
    }

    float HealthOf(StoneObject rock) => BattleMode.Current.HealthOfRock(rock.hp, hpBonus);

    /// <summary>A hen or its egg, which falls with the rocks.</summary>
    void Place(StoneObject rock, Vector2 at)
    {
        var made = Content.Load("Enemies/" + rock.who).Make(at);
        // An egg takes its recorded health without the bonus.
        if (made.Get<EggController>() is { } egg)
            (egg.hp, egg.speed) = (rock.hp, rock.speed);
        if (made.Get<Stone>() is not { } hen)
            return;
        stone = hen;
        (hen.hp, hen.maxHp, hen.speed, hen.percentBonus, hen.pointForDie) = (HealthOf(rock), rock.hp, rock.speed, rock.percentDrop, rock.point);
    }

    /// <summary>While a lost battle waits for its revive no rock comes, and afterwards they come as they would have.</summary>
    IEnumerator<Wait> SPawn(StoneObject rock)
    {
        const float ReviveTime = 2;
        while (GameManager.state == GameManager.State.GameOver)
            yield return Wait.Frame;
        yield return rock.delayTime;
        if (GameManager.state == GameManager.State.GameOver)
        {
            while (GameManager.state == GameManager.State.GameOver)
                yield return Wait.Frame;
            // The time lost is taken out of the clock: with delayTime 10, checkt 16 and
            // timeGameOver 5 the rock waits 10 - (16 - 5 - 2) = 1 second more. A negative rest
            // means at once.
            yield return Math.Max(0, rock.delayTime - (checkt - GameManager.timeGameOver - ReviveTime));
        }
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Transform.Rotation));
        // The row turns with the wave: x = 2 gives (2, 8) unturned, but (0, 10) at 90 degrees.
        var at = posSpawn + rock.x * new Vector2(cos, sin);
        if (rock.who is not ("" or Electric))
            Place(rock, at);
        else
        {
            stone = PoolUtils.Spawn<Stone>(rock.who == Electric ? Electric : BattleMode.Current.Rock, at, Transform.Rotation);
            stone.SetInfo(rock.type, HealthOf(rock), rock.speed, rock.isDrop, rock.percentDrop, rock.point, rock.isIron, rock.isExplose);
        }
        // Counted only after the rock exists, so the end checks cannot begin before the last one
        // is made.
        if (--count > 0)
            yield break;
        startCheckEnd = true;
        Every(FirstCheck, CheckPeriod, CheckDestroy);
    }
}
