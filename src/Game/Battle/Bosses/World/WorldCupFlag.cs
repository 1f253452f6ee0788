namespace Torvane;

/// <summary>Shows the flag of some country, another one each time.</summary>
public sealed class WorldCupFlag : Component
{
    const string Folder = "flags";

    protected override void OnBegin()
    {
        string[] flags = [.. PictureFolder.List(Folder)];
        Get<SpriteRenderer>().Picture = Atlas.Load($"{Folder}/{flags[Rand.Looks.Range(0, flags.Length)]}");
    }
}
