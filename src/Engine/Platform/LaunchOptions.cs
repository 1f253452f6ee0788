namespace Torvane.Engine;

/// <summary>How the program was started, and what the game says of its run.</summary>
public sealed class LaunchOptions
{
    public static LaunchOptions Current { get; set; } = new();

    /// <summary>The scene asked for, or null for the game's own first one.</summary>
    public string Scene { get; set; }

    /// <summary>The page of the gallery asked for, or a word of its name.</summary>
    public string Page { get; set; }

    /// <summary>The level asked for, 0 for none; the game may put here which one it plays.</summary>
    public int Level { get; set; }

    /// <summary>The ship asked for, from 1; 0 is the player's own.</summary>
    public int Ship { get; set; }

    /// <summary>A link into the game with which the system has started it, or null.</summary>
    public string Link { get; set; }

    /// <summary>The game's clock goes before that of the machine.</summary>
    public TimeSpan Ahead { get; set; }

    /// <summary>Somebody should play by himself.</summary>
    public bool Bot { get; set; }

    /// <summary>Screens have buttons for tests.</summary>
    public bool ForDevelopers { get; set; }

    /// <summary>Why the game cannot start, as the key of a text, and the folder that it is about; null where nothing is wrong.</summary>
    public string Trouble { get; set; }
    public string TroubledFolder { get; set; }

    /// <summary>The game's own word for how it stands; it ends in the last line of a run.</summary>
    public string State { get; set; } = "";
}
