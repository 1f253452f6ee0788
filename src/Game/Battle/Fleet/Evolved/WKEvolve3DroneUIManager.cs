/*
 * Builds the small escort drones of ships 3 and 11 for a menu, picked by ship and evolve level.
 * Spawn clears the old ones first, so a second call replaces them instead of doubling them.
 * Despawn lets them play out, Clear removes them at once; both empty the list.
 */
namespace Torvane;

/// <summary>On a menu the escorts of an evolved ship come and go with its form.</summary>
public sealed class WKEvolve3DroneUIManager : Component
{
    const float Aside = 1, Below = -0.62f, Size = 0.42f;

    public List<WKEvolve3Drone> drones = [];

    /// <param name="ship">Its number.</param>
    /// <param name="level">Of its evolve.</param>
    public void Spawn(int ship, int level, int skinIndex)
    {
        Clear();
        string[] escorts = (ship, level) switch
        {
            (3, 1) => ["Battle/Escort"],
            (3, > 1) => ["Battle/Escort", "Battle/Escort"],
            (11, 2) => ["Battle/IceEscort"],
            (11, > 2) => ["Battle/IceEscort", "Battle/FireEscort"],
            _ => [],
        };
        foreach (var escort in escorts)
        {
            // The count is read before the new drone joins the list, so the first escort goes left
            // and a second one right.
            var side = drones.Count == 0 ? -1 : 1;
            var drone = Content.Load(escort).Make<WKEvolve3Drone>(new Vector2(side * Aside, Below), parent: Transform);
            drone.Transform.LocalScale = new(Size);
            drone.isUI = true;
            drone.RefreshSkin(skinIndex);
            drone.Spawn();
            drones.Add(drone);
        }
    }

    public void Despawn()
    {
        foreach (var drone in drones)
        {
            drone.Despawn(false);
            // The host outlives the list entry by the length of the Outro clip, so a Clear in that
            // time no longer reaches it.
            drone.Host.Destroy(drone.anim.LengthOf("Outro"));
        }
        drones.Clear();
    }

    /// <summary>Another ship is shown.</summary>
    public void Clear()
    {
        foreach (var drone in drones)
            drone.Host.Destroy();
        drones.Clear();
    }
}
