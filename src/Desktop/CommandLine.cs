/*
 * Turns the words typed at the start into fields that the rest of the program reads. Parse goes
 * through them once, from left to right; an option that needs a value takes the next word, and a
 * repeated one overwrites the earlier. Whatever it cannot read ends in a FormatException, so a
 * caller never gets a half-filled object.
 */
using System.Globalization;

namespace Torvane.Desktop;

/// <summary>What a person or a script may ask for when the game starts.</summary>
sealed class CommandLine
{
    public const string Help = """
        ./play [options] [a link into the game]
          --scene NAME    opens this scene; "Gallery" shows all that can be seen
          --page WORD     opens the gallery's page with this word in its name
          --level N       plays this level
          --ship N        flies this ship, evolved twice, or shows it in the hangar
          --seed N        the same chance again
          --date DATE     begins on this day, as 2027-04-03
          --bot           plays by itself
          --dev           with the developers' tests: F1, and a button on some screens
          --seconds S     ends after S seconds of game time
          --shot FILE     saves a picture at the end, as PNG
          --speed N       N frames of logic for each one drawn
          --fast          without a window, as fast as it can
          --data DIR      keeps the player's files there
          --ask           answers "look", "shot FILE" and "speed N", typed into the terminal, for who cannot see the window
        """;

    public string Scene, Page, Shot, Data, Link;
    /// <summary>
    /// Zero means that no level or ship was asked for, as Parse takes none below 1.
    /// </summary>
    public int Level, Ship, Speed = 1;
    /// <summary>
    /// Null means not given, since any whole number, zero included, is a valid seed.
    /// </summary>
    public int? Seed;
    public float? Seconds;
    public DateTime? Date;
    public bool Bot, ForDevelopers, Fast, Ask, Bench, NeedsHelp;
    public string BenchWord = "";

    /// <summary>A run that ends by itself: it leaves the player's own files alone and tells what it saw.</summary>
    public bool IsTrial => Seconds != null || Shot != null;

    /// <summary>Throws <see cref="FormatException"/> with a sentence for the person who typed it.</summary>
    public static CommandLine Parse(string[] words)
    {
        var line = new CommandLine();
        for (var i = 0; i < words.Length; i++)
        {
            var option = words[i];
            // Moves i on to the value, so the loop goes on behind it and words[i] in the messages
            // below is what was typed. The option's name is kept apart for the same reason.
            string Text() => ++i < words.Length && words[i] != "" ? words[i] : throw new FormatException($"{option} needs a value.");
            // A number too large for an int fails like a word would: "--level 0" and "--level
            // 99999999999" both end in the message.
            int Whole(int least) => int.TryParse(Text(), CultureInfo.InvariantCulture, out var number) && number >= least
                ? number : throw new FormatException($"{option} needs a whole number from {least} on, not \"{words[i]}\".");
            switch (option)
            {
                case "--scene": line.Scene = Text(); break;
                case "--page": line.Page = Text(); break;
                case "--level": line.Level = Whole(1); break;
                case "--ship": line.Ship = Whole(1); break;
                case "--seed": line.Seed = Whole(int.MinValue); break;
                case "--date":
                    line.Date = DateTime.TryParse(Text(), CultureInfo.InvariantCulture, out var date)
                        ? date
                        : throw new FormatException($"--date needs a day as 2027-04-03, not \"{words[i]}\".");
                    break;
                case "--bot": line.Bot = true; break;
                case "--dev": line.ForDevelopers = true; break;
                case "--seconds":
                    // The range also keeps out NaN and infinity, which parse as floats. Zero is
                    // allowed and still makes the run a trial.
                    line.Seconds = float.TryParse(Text(), CultureInfo.InvariantCulture, out var seconds) && seconds is >= 0 and < 1e6f
                        ? seconds : throw new FormatException($"--seconds needs a number, not \"{words[i]}\".");
                    break;
                case "--shot": line.Shot = Text(); break;
                case "--speed": line.Speed = Whole(1); break;
                case "--fast": line.Fast = true; break;
                case "--ask": line.Ask = true; break;
                case "--data": line.Data = Text(); break;
                // Parsing goes on after it, so a mistake in a later word still throws.
                case "--help": line.NeedsHelp = true; break;
                case "--bench":
                    line.Bench = true;
                    // The word may be left out, but whatever follows is taken as it, even another
                    // option: "--bench --fast" looks for benches with "--fast" in their name.
                    line.BenchWord = i + 1 < words.Length ? words[++i] : "";
                    break;
                // Stands behind the options, so a link given as an option's value has already been
                // taken by then.
                case var link when link.Contains("://", StringComparison.Ordinal): line.Link = link; break;
                default: throw new FormatException($"There is no option \"{option}\".\n{Help}");
            }
        }
        // Checked after the last word, so the order of the options does not matter.
        if (line.Fast && (line.Shot != null || line.Ask))
            throw new FormatException("--shot and --ask need a window, which --fast goes without. --speed N is fast with one.");
        return line;
    }
}
