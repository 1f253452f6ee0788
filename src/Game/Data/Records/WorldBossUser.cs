namespace Torvane;

/// <summary>The damage that one player did to the world boss.</summary>
public class WorldBossUser
{
    public string id, name;
    public int bossId;
    public long damage, totalDamage;
    public int avaOff;

    public WorldBossUser() { }

    public WorldBossUser(string id, string name, int bossId, long damage, long totalDamage, int avaOff) =>
        (this.id, this.name, this.bossId, this.damage, this.totalDamage, this.avaOff) = (id, name, bossId, damage, totalDamage, avaOff);
}
