/*
 * Groups hatched units by id in a static dictionary, which needs no instance. WKEgg adds a unit
 * when it first gets its id; after that WKEggSpawn adds and removes itself as it is enabled and
 * disabled.
 */
namespace Torvane;

/// <summary>Knows what has hatched from the eggs of bosses.</summary>
public class WKEggSpawnManager : Component
{
    public static readonly Dictionary<string, List<WKEggSpawn>> spawned = [];

    static WKEggSpawnManager _instance;

    public static WKEggSpawnManager instance
    {
        get
        {
            if (_instance == null)
                new SceneObject("Egg Spawn Manager") { new WKEggSpawnManager() }.Place();
            return _instance;
        }
    }

    protected override void OnWake() => _instance = this;

    public static void AddSpawn(WKEggSpawn spawn)
    {
        if (!spawned.TryGetValue(spawn.id, out var brood))
            spawned.Add(spawn.id, brood = []);
        brood.AddDistinct(spawn);
    }

    public static void RemoveSpawn(WKEggSpawn spawn)
    {
        // A unit may be disabled before it has an id, and looking up a null key would throw.
        if (!string.IsNullOrEmpty(spawn.id) && spawned.TryGetValue(spawn.id, out var brood))
            brood.Remove(spawn);
    }

    public static Transform SpawnAt(Template template, Vector2 position) => PoolUtils.Spawn(template, position);
}
