/*
 * Turns the JSON of a wave, eData for the enemies and ePathData for their flights, into pairs of
 * objects. ReadRecords takes the two arrays in step, parses each pair with ReadEnemy and
 * ReadFlight, and lets Adjust change it for the battle. SetTotalHp and ConfigShieldProtection have
 * to be called before that, since they only leave values for ReadRecords to find. The total health
 * is used up by one reading, while the shield is written into the records and stays there.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Reading a wave's records. Each value counts by its text, so that 5 and "5" are the same.</summary>
public partial class SpawnEnemy
{
    /// <summary>The sum of what the records say.</summary>
    public int GetTotalConfigHp() => totalHp = eData.AsArray().Sum(record => record["Hp"].ToInt());

    /// <summary>
    /// Only noted here; the next ReadRecords shares it out and clears it. Zero or less leaves the
    /// health of the records as it is.
    /// </summary>
    public void SetTotalHp(int hp) => totalHpToSet = hp;

    /// <summary>Gives all enemies of the wave a shield, from the next start on.</summary>
    /// <param name="loop">Again and again, else once.</param>
    public void ConfigShieldProtection(float duration, bool loop)
    {
        // Without loaded records there is nothing to write to, and the call has no effect.
        if (eData is not JsonArray records)
            return;
        // The invariant culture writes 2.5 with a point, whatever the language of the device.
        var seconds = duration.ToString(CultureInfo.InvariantCulture);
        foreach (var record in records)
        {
            // Looping for 3 seconds writes timeDelayShield "3" and leaves delayDisableShield
            // alone; once for 3 seconds writes "0" and "3".
            record["isShield"] = "True";
            record["timeDelayShield"] = loop ? seconds : "0";
            if (!loop)
                record["delayDisableShield"] = seconds;
        }
    }

    /// <summary>
    /// The enemy and the path at the same index belong together.
    /// </summary>
    List<(EnemyObject, EnemyFlyObject)> ReadRecords()
    {
        if (eData is not JsonArray records || ePathData is not JsonArray paths)
            return [];
        // Holds indexes into the records, and is empty outside the daily challenge.
        var marked = Battle is { isDailyChallenge: true } ? ChooseBonusBearers(records.Count) : [];
        // Adjust divides by totalHp, so the sum of the records has to be known before the first
        // enemy is adjusted.
        if (totalHpToSet > 0)
            GetTotalConfigHp();
        WKDebug.Log(DevId.Quessa, $"StartSpawnEnemy Count:{records.Count}");
        var list = new List<(EnemyObject, EnemyFlyObject)>();
        // The shorter array decides: five records with three paths give three enemies.
        for (var i = 0; i < Math.Min(records.Count, paths.Count); i++)
        {
            var enemy = ReadEnemy(records[i]);
            enemy.isDropBonusDailyChallenge = marked.Contains(i);
            var flight = ReadFlight(paths[i]);
            Adjust(enemy, flight, i);
            list.Add((enemy, flight));
        }
        // Only after the loop, because each Adjust still needs the old sum and the wanted total.
        // From here totalHp is the wanted total, and the next reading is not scaled again.
        if (totalHpToSet > 0)
            (totalHp, totalHpToSet) = (totalHpToSet, 0);
        return list;
    }

    /// <summary>
    /// The order counts: each step on the health works on what the one before it left.
    /// </summary>
    void Adjust(EnemyObject enemy, EnemyFlyObject flight, int index)
    {
        // Each enemy keeps its share of the sum, rounded up. Records of 25 and 75 with a wanted
        // total of 50 give 12.5 and 37.5, so 13 and 38.
        if (totalHpToSet > 0)
            enemy.hp = (int)MathF.Ceiling(enemy.hp / (float)totalHp * totalHpToSet);
        // Replaces the health, so neither the record nor the share above matters in hero mode.
        if (Battle is { isHeroMode: true })
            enemy.hp = getHPEnemyInHeroMode(LevelManager.Instance.level, LevelManager.Instance.waveIndex);
        // Comes after the hero mode's value and so multiplies that too. Rounding up keeps a small
        // enemy above zero: 0.3 times 1 gives 1.
        if (hpMult != 1)
            enemy.hp = (int)MathF.Ceiling(hpMult * enemy.hp);
        WKDebug.Log(DevId.Quessa, $"tmp.hp:{enemy.hp}");
        if (nowEndMove)
            flight.delayTimeStart = 0;
        // A flight does one or the other; where a record asks for both, the hit wins.
        if (flight.hitTofly)
            flight.jumpToChar = false;
        WKDebug.Log(DevId.Quessa, $"tmpfly.durationMove:{flight.durationMove}");
        // Last, so that it gets the health and flight as changed above.
        AdjustForMode(enemy, flight, index);
    }

    /// <summary>
    /// Values read through Whole, Flag or Number may be missing and become 0 or false; the others
    /// are read without asking whether the key is there. A negative typeEnemy becomes 0.
    /// </summary>
    static EnemyObject ReadEnemy(JsonNode record)
    {
        var enemy = new EnemyObject
        {
            hp = record["Hp"].ToInt(),
            pointForDie = record["point"].ToInt(),
            dropBonus = record["isDrop"].ToBool(),
            dropType = Whole(record, "dropType"),
            percentBonus = record["percentDrop"].ToInt(),
            isFire = record["isFire"].ToBool(),
            isLoop = record["isLoop"].ToBool(),
            timeLoop = record["timeLoop"].ToFloat(),
            delayStartFire = record["delayStartFire"].ToFloat(),
            speedBullet = record["speedBullet"].ToFloat(),
            isFrozenAttack = Flag(record, "isFrozenAttack"),
            typeEnemy = Math.Max(0, Whole(record, "typeEnemy")),
            dropBonusEnemy = Whole(record, "dropBonusEnemy"),
            isFireBomb = Flag(record, "isFireBomb"),
            elemTrailType = Whole(record, "elemTrailType"),
            elemDBombType = Whole(record, "elemDBombType"),
            bigEnemy = Whole(record, "bigEnemy"),
            V2Behave = Whole(record, "typeV2Behave"),
            isV2Behave = Flag(record, "isV2Behave"),
        };
        // isShield announces the group: without it the two times are ignored even if they are
        // present. Only delayDisableShield may be missing beside it.
        if (record.ContainsKey("isShield"))
        {
            enemy.isShield = record["isShield"].ToBool();
            enemy.timeDelayShield = record["timeDelayShield"].ToFloat();
            enemy.delayDisableShield = Number(record, "delayDisableShield");
        }
        return enemy;
    }

    static EnemyFlyObject ReadFlight(JsonNode record)
    {
        var flight = new EnemyFlyObject
        {
            isCuver = record["isCuver"].ToBool(),
            loopPath = record["loopPath"].ToBool(),
            delayTimeStart = record["delayTimeStart"].ToFloat(),
            durationMove = record["durationMove"].ToFloat(),
            hitTofly = record["hitToFly"].ToBool(),
            durationHit = record["durationHit"].ToFloat(),
            jumpToChar = record["jumpToChar"].ToBool(),
            delayJump = record["delayJump"].ToFloat(),
            moveToChar = record["moveToChar"].ToBool(),
            durationMoveToChar = record["durationMoveToChar"].ToFloat(),
            newType = record["newType"].ToBool(),
            flyEndless = Number(record, "flyEndless"),
            paths = Points(record, "totalPaths", "x", "y"),
            isNewApear = Whole(record, "isNewApear"),
            protectedEne = Flag(record, "protectedEne"),
        };
        // The exception leaves ReadRecords as well, so one empty path means no list for the whole
        // wave.
        if (flight.paths.Length == 0)
            throw new FormatException("a path without points");
        // From here on, the first key of each group says whether the group is there; its other
        // keys are then read without a check.
        if (record.ContainsKey("isSquidMove"))
        {
            flight.isSquidMove = record["isSquidMove"].ToBool();
            flight.timeDelayMoveSquid = record["timeDelayMoveSquid"].ToFloat();
            flight.durationSquidMove = record["durationSquidMove"].ToFloat();
            flight.durationBetweentSquidMove = record["durationBetweentSquidMove"].ToFloat();
        }
        if (record.ContainsKey("isMoveRound"))
        {
            flight.isMoveRound = record["isMoveRound"].ToBool();
            flight.isLoopMoveAroud = record["isLoopMoveAroud"].ToBool();
            flight.delayStartMoveAround = record["delayStartMoveAround"].ToFloat();
            flight.delayNextMoveAround = record["delayNextMoveAround"].ToFloat();
        }
        if (record.ContainsKey("isSwapped"))
        {
            flight.isSwapped = record["isSwapped"].ToBool();
            flight.nextSwad = record["nextSwad"].ToFloat();
        }
        if (record.ContainsKey("isMoveType2"))
        {
            flight.isMoveType2 = record["isMoveType2"].ToBool();
            flight.durationTransit = record["durationTransit"].ToFloat();
            flight.durationMove2 = record["durationMove2"].ToFloat();
            flight.speedMove2 = record["speedMove2"].ToFloat();
            flight.durationNextPointV2 = record["durationNextPointV2"].ToFloat();
        }
        // Has a key of its own, apart from isMoveType2, and must be read before the check below
        // looks at its length.
        if (record.ContainsKey("totalPathsV2"))
            flight.pathsV2 = Points(record, "totalPathsV2", "xV2", "yV2");
        // Only the second kind of move needs these points; without it they may be missing.
        if (flight.isMoveType2 && flight.pathsV2.Length == 0)
            throw new FormatException("a second path without points");
        if (record.ContainsKey("isSwappedEnemy"))
        {
            flight.isSwappedEnemy = record["isSwappedEnemy"].ToBool();
            flight.durationSwap = record["durationSwap"].ToFloat();
            flight.totalPointSwapp = record["totalPointSwapp"].ToInt();
            flight.idSwapp = record["idSwapp"].ToInt();
            // A totalPointSwapp of 3 reads ID0, ID1 and ID2, in that order.
            flight.pathsPointSwap = [.. Enumerable.Range(0, flight.totalPointSwapp).Select(i => record["ID" + i].ToInt())];
        }
        if (record.ContainsKey("isTeleEnemy"))
        {
            flight.isTeleEnemy = record["isTeleEnemy"].ToBool();
            flight.timeBetwenMove = record["timeBetwenMove"].ToFloat();
            flight.durationMoveTele = record["durationMoveTele"].ToFloat();
        }
        return flight;
    }

    /// <summary>
    /// Points lie flat in the record, numbered from 0: a totalPaths of 2 reads x0, y0, x1 and y1. A
    /// count of 0 gives an empty array, and a negative one throws.
    /// </summary>
    static Vector2[] Points(JsonNode record, string count, string x, string y) =>
        [.. Enumerable.Range(0, record[count].ToInt()).Select(i => new Vector2(record[x + i].ToFloat(), record[y + i].ToFloat()))];

    /// <summary>
    /// For keys that a record may leave out; Number and Flag do the same for their types.
    /// </summary>
    static int Whole(JsonNode record, string key) => record.ContainsKey(key) ? record[key].ToInt() : 0;

    static float Number(JsonNode record, string key) => record.ContainsKey(key) ? record[key].ToFloat() : 0;

    static bool Flag(JsonNode record, string key) => record.ContainsKey(key) && record[key].ToBool();
}
