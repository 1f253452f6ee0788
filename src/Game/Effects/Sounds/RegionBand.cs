using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Plays the pieces of the battle as its region likes them.</summary>
/// <param name="higher">Semitones.</param>
/// <param name="pace">1 is as written.</param>
/// <param name="lead">Sings the tunes.</param>
/// <param name="themeFirst">Begins with what one remembers.</param>
public sealed class RegionBand(int higher, float pace, Instrument lead, bool themeFirst = false)
{
    readonly Dictionary<string, Sound> repertoire = [];

    public Sound Play(Sound piece)
    {
        if (!repertoire.TryGetValue(piece.Name, out var own))
            repertoire[piece.Name] = own = piece.Arranged(song => song.Arranged(higher, pace, part => part == Band.Lead ? lead : part, themeFirst));
        return own;
    }
}
