namespace Torvane;

/// <summary>The pictures of the drones' shots.</summary>
public enum DroneShot { Sparrow, Firefly, Rocket, Glass, Frost, Swell }

static class DroneShots
{
    const int Skins = 7;

    static readonly string[] names = ["drone1", "drone2", "rocket", "drone6", "drone6-frost", "drone7"];

    /// <summary>All of them, kind by kind and look by look.</summary>
    public static readonly Picture[] Pictures =
        [.. names.SelectMany(static name => Enumerable.Range(0, Skins).Select(skin => Atlas.Find("bullets/" + name, skin == 0 ? null : "skin" + skin)))];

    public static int Index(DroneShot shot, int skin) => (int)shot * Skins + Math.Clamp(skin, 0, Skins - 1);
}
