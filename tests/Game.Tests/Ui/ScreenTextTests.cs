using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Whether what the screens write can be read in every language: nothing too small, cut, one over the other, or still English.</summary>
public partial class ScreenTextTests
{
    /// <summary>A text that has to shrink below these interface units, or this share of its size, wants shorter words.</summary>
    const float LeastSize = 11.5f, LeastShare = 0.55f;

    /// <summary>The real screens. All others are pages of the gallery.</summary>
    static readonly string[] scenes = ["Start", "Home", "ChoseLevel", "Upgrade", "Achivement", "DailyTask", "DailyChallenge", "Card", "Vip", "RaduvizoZHome"];

    /// <summary>What a player sees every day.</summary>
    static readonly string[] daily =
    [
        "Home", "ChoseLevel", "Upgrade", "DailyTask", "Before a battle/Level 9",
        "Before a battle/Ships", "Battle/A lost ship", "Results/Double gold", "Results/Lost",
        "Start/Settings", "Popups/Energy", "Popups/Not enough gold", "Quests/Seven days, much to claim",
        "Chests/None", "Gear/Cloak", "Talents/Cards", "Missions/All",
        "World boss/Preparation", "Boss rush/Ladder", "Shop/Crystals of a newcomer", "Wheels/Daily wheel",
    ];

    /// <summary>Pages for developers, who read English.</summary>
    static readonly string[] demos = ["Bosses", "Foundation", "Kit", "Motion", "Panels", "Ships", "Sound", "World"];

    static IEnumerable<string> Pages => Gallery.Pages.Where(static page => !demos.Contains(page.Split('/')[0]));

    [Fact]
    public void What_is_seen_every_day_can_be_read_in_the_longest_languages() =>
        Check(Look(daily, [LanguageSetting.German, LanguageSetting.French, LanguageSetting.Russian, LanguageSetting.Vietnamese]));

    [Fact, Trait("Category", "Long")]
    public void Everything_can_be_read_in_every_language() => Check(Look([.. scenes, .. Pages], Enum.GetValues<LanguageSetting>()));

    /// <summary>All of them at once, and whole.</summary>
    static void Check(IReadOnlyCollection<string> faults) => Assert.True(faults.Count == 0, string.Join("\n", faults));

    /// <summary>What is drawn at less than half its size counts as on its way in elsewhere.</summary>
    [Fact]
    public void Ribbons_over_pieces_can_be_read_in_every_language()
    {
        using var game = new TestGame();
        foreach (var language in Enum.GetValues<LanguageSetting>())
        {
            LocalizationManager.ChangeLaguage(language);
            var ribbons = PackCard.Cells(PackTable.Of(IapStatus.BossPack, 7), 560).Host.AllInChildren<Ribbon>(inactive: true);
            var size = ribbons.Min(static ribbon => ribbon.text.Size * ribbon.Transform.LocalScale.X);
            Assert.True(size > 9, $"{language}: {size}");
        }
    }

    static List<string> Look(IEnumerable<string> pages, LanguageSetting[] languages)
    {
        using var game = new TestGame();
        var faults = new List<string>();
        foreach (var page in Open(game, pages))
            foreach (var language in languages)
            {
                LocalizationManager.ChangeLaguage(language);
                game.Step(3);
                faults.AddRange(Faults().Select(fault => $"{page}, {language}: {fault}"));
            }
        return faults;
    }

    /// <summary>
    /// A made-up language marks each line that comes from it. What has no mark was written in the code, and what keeps the mark when the language
    /// changes was joined there of several texts, without a word to <see cref="LocalizationManager.Written"/>.
    /// </summary>
    [Fact, Trait("Category", "Long")]
    public void Every_word_comes_from_the_texts_and_follows_the_language()
    {
        using var game = new TestGame();
        var english = LocalizationManager._LoadLocalizedText("English");
        LocalizationManager.folder = Path.Combine(Files.Folder, "texts");
        foreach (var (language, before, after) in new[] { ("English", "", ""), ("German", "⟦", "⟧"), ("French", "‹", "›") })
        {
            Directory.CreateDirectory(Path.Combine(LocalizationManager.folder, language));
            File.WriteAllText(Path.Combine(LocalizationManager.folder, language, "All.json"),
                JsonSerializer.Serialize(english.ToDictionary(entry => entry.Key, entry => entry.Value == "" ? "" : before + entry.Value.Replace("\n", $"{after}\n{before}") + after)));
        }
        // Names, and what the gallery itself writes.
        var source = Path.Combine(Content.Folder, "../src/Game");
        var known = string.Join("\n", Directory.GetFiles(Path.Combine(source, "DevTools/Gallery"), "*", SearchOption.AllDirectories).Concat(Directory.GetFiles(Path.Combine(Content.Folder, "world")))
            .Concat([Path.Combine(source, "Battle/Bosses/World/WorldBosses.cs"), Path.Combine(source, "Services/PopupUpdate.cs"), Path.Combine(source, "Matches/Screens/Summary/PvpSummaryText.cs")])
            .Select(File.ReadAllText)
            .Concat(["NoName", .. Enumerable.Range(1, 15).Select(static number => number.ToRoman()), .. PhotonRegionSelector.regionNames.Select(static region => region.Code), .. NameBossView.listNameNews, .. LocalizationManager.languageName, .. CultureInfo.GetCultureInfo("de").DateTimeFormat.MonthNames]))
            .ToUpperInvariant();

        var faults = new SortedSet<string>();
        LocalizationManager.ChangeLaguage(LanguageSetting.German);
        foreach (var page in Open(game, [.. scenes, .. Pages]))
        {
            foreach (var label in Texts())
                if (Word().Matches(Marked().Replace(label.Text, "")).Any(word => !known.Contains(word.Value.ToUpperInvariant())))
                    faults.Add($"{page}, not from the texts: {label.Text}");
            LocalizationManager.ChangeLaguage(LanguageSetting.French);
            game.Step(2);
            faults.UnionWith(Texts().Where(label => label.Text.Contains('⟦')).Select(label => $"{page}, does not follow: {label.Text}"));
            LocalizationManager.ChangeLaguage(LanguageSetting.German);
        }
        Check(faults);
    }

    [GeneratedRegex("⟦(?>[^⟦⟧]+|(?<open>⟦)|(?<-open>⟧))*⟧|<[^>]*>")]
    private static partial Regex Marked();

    [GeneratedRegex(@"\b\p{L}{3,}\b")]
    private static partial Regex Word();

    /// <summary>One after the other, each as it is once its motion has come to rest.</summary>
    static IEnumerable<string> Open(TestGame game, IEnumerable<string> pages)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        Input.Move(new(-10000)); // over nothing that has a tip
        foreach (var page in pages)
        {
            if (page.Contains('/'))
            {
                if (Scenes.Find<Gallery>() == null)
                    game.Load("Gallery");
                Scenes.Find<Gallery>().Show(page);
            }
            else
                game.Load(page);
            game.Run(2.5);
            yield return page;
        }
    }

    static IEnumerable<Label> Texts() => Scenes.FindAll<Label>().Where(static label =>
        label.Text != "" && label.Tint.A > 0.1f && label.Rect != null && label.InParents<CanvasGroup>() is null or { TotalAlpha: > 0.5f }
        && label.InParents<Canvas>() is { Overlay: true } && label.InParents<Gallery>() == null);

    static IEnumerable<string> Faults()
    {
        var screen = new Box(-Renderer.Screen / 2, Renderer.Screen / 2);
        var seen = new List<(string Text, Box Box, Transform Layer)>();
        foreach (var label in Texts())
        {
            var (text, rect) = (label.Text, label.Rect);
            var scale = new Vector2(rect.World.M21, rect.World.M22).Length() * 100;
            var box = Box.Of(label);
            var clip = label.InParents<ClipBox>();
            var shown = clip == null ? box : box.Common(Box.Of((RectTransform)clip.Transform));
            if (scale < LeastShare || shown.IsEmpty || !screen.Has(box.Middle))
                continue; // on its way in or out

            if (text.Contains(LocalizationManager.missingTextString))
                yield return $"missing: {text}";
            if (label.ShownSize * scale < LeastSize || label.ShownSize * scale < label.Size * LeastShare)
                yield return $"small ({label.ShownSize * scale:0}): {text}";
            if (!label.Hug && (label.TextWidth > rect.Width + 1 || label.TextHeight > rect.Height + label.ShownSize * 0.4f))
                yield return $"over its room: {text}";
            if (clip == null && box.Beyond(screen) > 0)
                yield return $"off the screen: {text}";
            if (Frame(label) is { } frame && Box.Of(frame) is var around && around.Has(box.Middle) && box.Beyond(around) > 3)
                yield return $"over the edge: {text}";

            var layer = Layer(label);
            foreach (var other in seen)
                if (other.Layer == layer && other.Box.Common(shown) is { IsEmpty: false })
                    yield return $"over each other: {other.Text} | {text}";
            seen.Add((text, shown, layer));
        }
    }

    /// <summary>The button or panel that it stands on.</summary>
    static RectTransform Frame(Label label)
    {
        var at = label.Transform.Parent;
        while (at != null && at.Host.Get<Button>() == null && at.Host.Get<Image>() is not { Kind: ImageKind.Sliced })
            at = at.Parent;
        return at as RectTransform;
    }

    /// <summary>What hides all that lies behind: a panel, a popup, a sheet that begins with a dark veil.</summary>
    static Transform Layer(Label label)
    {
        var at = label.Transform.Parent;
        while (at.Parent != null && at.Host.Get<Panel>() == null && at.Host.Get<BasePopup>() == null
            && (at.Count == 0 || at[0] is not RectTransform { Width: > 1000 }))
            at = at.Parent;
        return at;
    }

    /// <summary>In interface units, from the middle of the screen.</summary>
    readonly record struct Box(Vector2 Min, Vector2 Max)
    {
        /// <summary>Letters may touch.</summary>
        const float Touch = 3;

        public Vector2 Middle => (Min + Max) / 2;

        public bool IsEmpty => Max.X - Min.X < Touch || Max.Y - Min.Y < Touch;

        public static Box Of(RectTransform rect) => Of(rect, rect.Min, rect.Max);

        /// <summary>The letters alone, without the space between lines.</summary>
        public static Box Of(Label label)
        {
            var rect = label.Rect;
            var size = new Vector2(label.TextWidth, label.TextHeight - label.ShownSize * 0.4f);
            var middle = rect.Middle;
            if (label.Align != Align.Center)
                middle.X = label.Align == Align.Left ? rect.Min.X + size.X / 2 : rect.Max.X - size.X / 2;
            if (label.Vertical != VerticalAlign.Middle)
                middle.Y = label.Vertical == VerticalAlign.Top ? rect.Max.Y - label.TextHeight / 2 : rect.Min.Y + label.TextHeight / 2;
            return Of(rect, middle - size / 2, middle + size / 2);
        }

        static Box Of(Transform at, Vector2 min, Vector2 max)
        {
            // All four corners: it may lie tilted.
            var (a, b, c, d) = (at.ToWorld(min) * 100, at.ToWorld(max) * 100, at.ToWorld(new(min.X, max.Y)) * 100, at.ToWorld(new(max.X, min.Y)) * 100);
            return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }

        public bool Has(Vector2 point) => point.X > Min.X && point.X < Max.X && point.Y > Min.Y && point.Y < Max.Y;

        public Box Common(Box other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

        public float Beyond(Box other) => Math.Max(Math.Max(other.Min.X - Min.X, Max.X - other.Max.X), Math.Max(other.Min.Y - Min.Y, Max.Y - other.Max.Y));
    }
}
