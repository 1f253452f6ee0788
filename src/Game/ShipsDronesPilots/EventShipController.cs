namespace Torvane;

/// <summary>The ship that belongs to an event. What its parts look like depends on its level; a part without a picture there is hidden.</summary>
public class EventShipController : Component
{
    public int shipLevel = 1;

    /// <summary>A part has the name of its picture.</summary>
    public SpriteRenderer[] parts = [];

    /// <summary>The pictures of each level, by the parts that show them.</summary>
    public Dictionary<string, Picture>[] levels = [];

    /// <summary>A level that it does not have changes nothing.</summary>
    public void SetLevel(int lvl)
    {
        if (lvl < 1 || lvl > levels.Length)
            return;
        shipLevel = lvl;
        AssignSprites();
    }

    public void AssignSprites()
    {
        var pictures = levels[shipLevel - 1];
        foreach (var part in parts)
        {
            part.On = pictures.TryGetValue(part.Host.Name, out var picture);
            if (part.On)
                part.Picture = picture;
        }
    }
}
