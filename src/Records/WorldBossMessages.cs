/*
 * Carries the fight against the boss between game and service: reading its state, joining,
 * reporting damage and reading the ranking. The replies build on two shapes, one with the boss and
 * one with the ranked rows, so a join returns what a plain read does, and a hit returns both.
 */
namespace Torvane;

// The world boss, whom all players wear down together.

public class ReadWorldBossConfigRequest() : BaseRequest<ReadWorldBossConfigResponse>(ZelRequestType.READ_WORLD_BOSS_CONFIG)
{
    public long timestamp;
}

public class ReadWorldBossConfigResponse : BaseResponse
{
    public WorldBossConfig boss;
}

/// <summary>The current world boss.</summary>
public class WorldBossConfig
{
    public int id;
    public long beginTime, endTime;
    public int bossType;
    public long startHp, currHp;
    public bool dead;
    public int userCount;
    public string description, luckyUser;
}

public class JoinWorldBossRequest() : BaseRequest<JoinWorldBossResponse>(ZelRequestType.JOIN_WORLD_BOSS)
{
    public int bossId;
    public bool left;
}

public class JoinWorldBossResponse : ReadWorldBossConfigResponse;

public class DamageWorldBossRequest() : BaseRequest<DamageWorldBossResponse>(ZelRequestType.DAMAGE_WORLD_BOSS)
{
    public WorldBossUser user;
    public int size;
}

/// <summary>
/// A class has only one base, so the rows are inherited and the boss is declared anew: code that
/// takes a ReadWorldBossConfigResponse does not accept this reply.
/// </summary>
public class DamageWorldBossResponse : ReadTopWorldBossResponse
{
    public WorldBossConfig boss;
}

public class ReadTopWorldBossRequest() : BaseRequest<ReadTopWorldBossResponse>(ZelRequestType.READ_TOP_WORLD_BOSS)
{
    public string id;
    public int bossId, size;
}

public class ReadTopWorldBossResponse : BaseResponse
{
    public List<WorldBossUser> records;
    public string rank;
}

/// <summary>The damage that one player did to the world boss.</summary>
public class WorldBossUser
{
    public string id, name;
    public int bossId;
    public long damage, totalDamage;
    public int avaOff;

    /// <summary>
    /// The constructor below takes the implicit one away; this one still allows an empty row whose
    /// fields are filled by name.
    /// </summary>
    public WorldBossUser() { }

    /// <summary>
    /// Assigns by position: damage and totalDamage swapped on one side would still compile, as both
    /// are long.
    /// </summary>
    public WorldBossUser(string id, string name, int bossId, long damage, long totalDamage, int avaOff) =>
        (this.id, this.name, this.bossId, this.damage, this.totalDamage, this.avaOff) = (id, name, bossId, damage, totalDamage, avaOff);
}
