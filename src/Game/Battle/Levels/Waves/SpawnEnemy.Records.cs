/*
 * Turns the JSON of a wave into pairs of an enemy and its flight. ReadRecords matches eData and
 * ePathData by position, reads each pair with ReadEnemy and ReadFlight, and passes it through
 * Adjust, where total health, multiplier and mode have their say. SetTotalHp and
 * ConfigShieldProtection only prepare the next reading, so they must be called before it. The two
 * readers are static and keep no state, and Newborn uses them too, with one record for both.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Reading a wave's records.</summary>
public partial class SpawnEnemy
{
    /// <summary>The sum of what the records say.</summary>
    public int GetTotalConfigHp() => totalHp = eData.AsArray().Sum(record => record["Hp"].ToInt());

    /// <summary>
    /// Only noted here. ReadRecords shares it out once and then clears it; zero or less changes
    /// nothing.
    /// </summary>
    public void SetTotalHp(int hp) => totalHpToSet = hp;

    /// <summary>Gives all enemies of the wave a shield, from the next start on.</summary>
    /// <param name="loop">Again and again, else once.</param>
    public void ConfigShieldProtection(float duration, bool loop)
    {
        if (eData is not JsonArray records)
            return;
        // Written with a decimal point whatever the language of the device, as it becomes part of
        // the record.
        var seconds = duration.ToString(CultureInfo.InvariantCulture);
        foreach (var record in records)
        {
            // Changes the wave's own data, so later readings find the shield as well. The key must
            // be there, since ReadEnemy looks at the other shield values only if it is.
            record["isShield"] = "True";
            // For 3.5 seconds, a loop writes 3.5 as the delay. A single shield writes a delay of 0
            // and 3.5 until it is disabled.
            record["timeDelayShield"] = loop ? seconds : "0";
            if (!loop)
                record["delayDisableShield"] = seconds;
        }
    }

    List<(EnemyObject, EnemyFlyObject)> ReadRecords()
    {
        if (eData is not JsonArray records || ePathData is not JsonArray paths)
            return [];
        // Chosen once for the whole wave, as positions in the list, and looked up for each enemy
        // below.
        var marked = BattleMode.Current.ChooseBearers(records.Count);
        // Adjust divides by this sum, so it has to be known before the first enemy.
        if (totalHpToSet > 0)
            GetTotalConfigHp();
        WKDebug.Log(DevId.Quessa, $"StartSpawnEnemy Count:{records.Count}");
        var list = new List<(EnemyObject, EnemyFlyObject)>();
        // A record without a partner in the other list is left out.
        for (var i = 0; i < Math.Min(records.Count, paths.Count); i++)
        {
            var enemy = ReadEnemy(new(records[i]));
            enemy.isDropBonusDailyChallenge = marked.Contains(i);
            var flight = ReadFlight(new(paths[i]));
            Adjust(enemy, flight, i);
            list.Add((enemy, flight));
        }
        // Only after the loop, because Adjust needs the old sum and the wanted one for every
        // enemy. Clearing the wish lets the next reading start from the records again.
        if (totalHpToSet > 0)
            (totalHp, totalHpToSet) = (totalHpToSet, 0);
        return list;
    }

    void Adjust(EnemyObject enemy, EnemyFlyObject flight, int index)
    {
        // Each keeps its share of the total: 50 of 300, with 1000 wanted, gives 166.7 and so 167.
        // Rounding up can bring the sum a little above the wish, but leaves nobody with health at
        // zero.
        if (totalHpToSet > 0)
            enemy.hp = (int)MathF.Ceiling(enemy.hp / (float)totalHp * totalHpToSet);
        // The mode sees the shared-out health, and the multiplier works on what the mode returns.
        enemy.hp = BattleMode.Current.BaseHealth(enemy);
        if (hpMult != 1)
            enemy.hp = (int)MathF.Ceiling(hpMult * enemy.hp);
        WKDebug.Log(DevId.Quessa, $"tmp.hp:{enemy.hp}");
        if (nowEndMove)
            flight.delayTimeStart = 0;
        // An enemy that flies at the ship when hit does not also jump there by itself.
        if (flight.hitTofly)
            flight.jumpToChar = false;
        WKDebug.Log(DevId.Quessa, $"tmpfly.durationMove:{flight.durationMove}");
        // Last, so that its limits hold for the final values. For a trap it also replaces health,
        // path and the delay set above.
        AdjustForMode(enemy, flight, index);
    }

    internal static EnemyObject ReadEnemy(WaveRecord record)
    {
        var enemy = new EnemyObject
        {
            hp = record.Whole("Hp"),
            pointForDie = record.Whole("point"),
            dropBonus = record.Flag("isDrop"),
            dropType = record.Whole("dropType", 0),
            percentBonus = record.Whole("percentDrop"),
            isFire = record.Flag("isFire"),
            isLoop = record.Flag("isLoop"),
            timeLoop = record.Number("timeLoop"),
            delayStartFire = record.Number("delayStartFire"),
            speedBullet = record.Number("speedBullet"),
            isFrozenAttack = record.Flag("isFrozenAttack", false),
            typeEnemy = Math.Max(0, record.Whole("typeEnemy", 0)),
            dropBonusEnemy = record.Whole("dropBonusEnemy", 0),
            isFireBomb = record.Flag("isFireBomb", false),
            elemTrailType = record.Whole("elemTrailType", 0),
            elemDBombType = record.Whole("elemDBombType", 0),
            bigEnemy = record.Whole("bigEnemy", 0),
            V2Behave = record.Whole("typeV2Behave", 0),
            isV2Behave = record.Flag("isV2Behave", false),
            template = record.Text("template"),
        };
        // Without this key the enemy has no shield, and its times stay 0.
        if (record.Has("isShield"))
        {
            enemy.isShield = record.Flag("isShield");
            enemy.timeDelayShield = record.Number("timeDelayShield");
            enemy.delayDisableShield = record.Number("delayDisableShield", 0);
        }
        return enemy;
    }

    internal static EnemyFlyObject ReadFlight(WaveRecord record)
    {
        var flight = new EnemyFlyObject
        {
            isCuver = record.Flag("isCuver"),
            loopPath = record.Flag("loopPath"),
            delayTimeStart = record.Number("delayTimeStart"),
            durationMove = record.Number("durationMove"),
            hitTofly = record.Flag("hitToFly"),
            durationHit = record.Number("durationHit"),
            jumpToChar = record.Flag("jumpToChar"),
            delayJump = record.Number("delayJump"),
            moveToChar = record.Flag("moveToChar"),
            durationMoveToChar = record.Number("durationMoveToChar"),
            newType = record.Flag("newType"),
            flyEndless = record.Number("flyEndless", 0),
            paths = record.Points("totalPaths", "x", "y"),
            isNewApear = record.Whole("isNewApear", 0),
            protectedEne = record.Flag("protectedEne", false),
        };
        // Not caught in ReadRecords, so a single bad path ends the reading of the whole wave.
        if (flight.paths.Length == 0)
            throw new FormatException("a path without points");
        // From here on each manner of flight is read only if its leading key is present. Otherwise
        // the defaults of EnemyFlyObject stand, such as 1 for nextSwad and 2 for durationMove2.
        if (record.Has("isSquidMove"))
        {
            flight.isSquidMove = record.Flag("isSquidMove");
            flight.timeDelayMoveSquid = record.Number("timeDelayMoveSquid");
            flight.durationSquidMove = record.Number("durationSquidMove");
            flight.durationBetweentSquidMove = record.Number("durationBetweentSquidMove");
        }
        if (record.Has("isMoveRound"))
        {
            flight.isMoveRound = record.Flag("isMoveRound");
            flight.isLoopMoveAroud = record.Flag("isLoopMoveAroud");
            flight.delayStartMoveAround = record.Number("delayStartMoveAround");
            flight.delayNextMoveAround = record.Number("delayNextMoveAround");
        }
        if (record.Has("isSwapped"))
        {
            flight.isSwapped = record.Flag("isSwapped");
            flight.nextSwad = record.Number("nextSwad");
        }
        if (record.Has("isMoveType2"))
        {
            flight.isMoveType2 = record.Flag("isMoveType2");
            flight.durationTransit = record.Number("durationTransit");
            flight.durationMove2 = record.Number("durationMove2");
            flight.speedMove2 = record.Number("speedMove2");
            flight.durationNextPointV2 = record.Number("durationNextPointV2");
            flight.restV2 = record.Number("restV2", 0);
        }
        // Has a key of its own, and must be read before the check below, which refuses a second
        // flight without points.
        if (record.Has("totalPathsV2"))
            flight.pathsV2 = record.Points("totalPathsV2", "xV2", "yV2");
        if (flight.isMoveType2 && flight.pathsV2.Length == 0)
            throw new FormatException("a second path without points");
        if (record.Has("isSwappedEnemy"))
        {
            flight.isSwappedEnemy = record.Flag("isSwappedEnemy");
            flight.durationSwap = record.Number("durationSwap");
            flight.totalPointSwapp = record.Whole("totalPointSwapp");
            flight.idSwapp = record.Whole("idSwapp");
            // One key for each place: a total of 3 reads ID0, ID1 and ID2. The total has to be
            // read first; 0 gives an empty list, and a negative one throws.
            flight.pathsPointSwap = [.. Enumerable.Range(0, flight.totalPointSwapp).Select(i => record.Whole("ID" + i))];
        }
        if (record.Has("isTeleEnemy"))
        {
            flight.isTeleEnemy = record.Flag("isTeleEnemy");
            flight.timeBetwenMove = record.Number("timeBetwenMove");
            flight.durationMoveTele = record.Number("durationMoveTele");
        }
        return flight;
    }
}
