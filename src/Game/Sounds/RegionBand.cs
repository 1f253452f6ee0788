using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Has a piece of its own, and plays the others of the battle as its region likes them.</summary>
/// <param name="own">The name of its piece, which has its pace and its voices already.</param>
/// <param name="higher">Semitones.</param>
/// <param name="pace">1 is as written.</param>
/// <param name="lead">Sings the tunes.</param>
/// <param name="snare">Beats where others have their snare.</param>
/// <param name="themeFirst">Begins with what one remembers.</param>
public sealed class RegionBand(string own, int higher, float pace, Instrument lead, Instrument snare = null, bool themeFirst = false)
{
    readonly Dictionary<string, Sound> repertoire = [];

    public string Own => own;

    public Sound Play(Sound piece)
    {
        if (!repertoire.TryGetValue(piece.Name, out var played))
            repertoire[piece.Name] = played = piece.Arranged(song => piece.Name == own
                ? song.Arranged(higher, 1, static part => part)
                : song.Arranged(higher, pace, part => part == Band.Lead ? lead : part == Band.Snare ? snare ?? part : part, themeFirst));
        return played;
    }
}
