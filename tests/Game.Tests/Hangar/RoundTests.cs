using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// A player who has much goes round: on each page of the hangar each thing is put on view, and each button pressed that changes something. The files in Rounds
/// have what the page says of it, what was taken and given, and what it says then. See <see cref="Kept"/>.
/// </summary>
public sealed partial class RoundTests : IDisposable
{
    const string Folder = "Rounds";
    const int Told = 18;

    /// <summary>They lead elsewhere, or only tell something.</summary>
    readonly HashSet<string> ways = ["Try it"];

    readonly TestGame game = new();

    bool isPopup;

    /// <summary>Golden ships are made by the world; stones, augments and battles take a while, and a light runs round the talents.</summary>
    static double Patience => UIZarozed.hasInstance || UIAugment.hasInstance || UIDialogFusion.hasInstance || UiCustomClanBoss.hasInstance || UiCustomWorldBoss.hasInstance ? 2
        : TalentManager.instance.OrNull() is { pageTalents.Host.Active: true } ? 4
        : 0.1;

    public static TheoryData<string> Pages => [.. pages.Keys];

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    /// <summary>Those that do something to what is on view.</summary>
    static List<Button> Buttons => Scenes.FindAll<Button>().FindAll(static button => button is not IconButton
        && (button is not SideCard || UIZarozed.hasInstance) && button.Interactable
        && button.InParents<FootBar>() == null && (button is PushButton || button.InParents<ScrollView>() == null) && button.InParents<SourceRow>() == null
        && button.Host.Active && Pointer.PlaceOf(button) != null);

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Pages))]
    public void Each_thing_costs_brings_and_shows_what_it_did_and_stays_after_a_restart(string page)
    {
        StandStill();
        Furnish();
        Enter(page);
        List<string> found = pages[page].Open == null ? [] : [$"first: {Shown}"];
        var last = found.FirstOrDefault("");
        foreach (var (name, choose) in pages[page].Things().ToArray())
        {
            Choose(page, choose);
            found.Add($"{name}: {(last == "" ? Shown : New(last, Shown))}");
            last = Shown;
            HashSet<string> pressed = [];
            while (Buttons.Find(button => !ways.Contains(NameOf(button)) && !pressed.Contains(NameOf(button))) is { } button)
            {
                pressed.Add(NameOf(button));
                Press(page, button, choose, found);
                Choose(page, choose);
            }
        }
        Enter(page);
        if (pages[page].Open == null)
            Choose(page, pages[page].Things().Last().Choose);
        found.Add($"opened again: {New(last, Shown)}");
        Kept.Check(Folder, page, found);
        var said = ReadAll(page);
        game.Restart();
        StandStill();
        Enter(page);
        Assert.All(said.Zip(ReadAll(page)), static thing => Assert.Equal(thing.First, thing.Second));
    }

    void Press(string page, Button button, Action choose, List<string> found)
    {
        var (name, words, before, top, saved) = (NameOf(button), PageText.Of(button), Shown, PopupManager.Instance.Top, Snapshot.Take());
        var change = Take(button);
        game.RunUntil(static () => Hangar.OrNull() is not { isUpgrade: true }, 1);
        var isSeen = top != null && PopupManager.Instance.Top == top && pages[page].Open == null && New(before, Shown) != "";
        var isDone = WaitScene.IsLeaving ? change != "" && top != null && pages[page].Open == null : change != "" || isSeen; // a popup may begin a battle
        if (isDone)
            found.Add($"    {words}: {change}{(PopupManager.Instance.Top == top ? $" → {Change(before, Shown)}" : "")}");
        else
            ways.Add(name);
        Return(page, top);
        if (isDone)
            PressWithLess(page, name, change, before, saved, choose, found);
    }

    string Take(Button button) => OnceNoted().Replace(game.Take(button, Patience), "").TrimStart();

    /// <summary>To where he was, also if that has closed meanwhile.</summary>
    void Return(string page, BasePopup top)
    {
        if (WaitScene.IsLeaving)
            Enter(page);
        for (var tries = 0; tries < 3 && (UIItemInfo.isShow || PopupManager.Instance.Top != top && PopupManager.Instance.Top != null); tries++)
            game.PressBack();
    }

    string[] ReadAll(string page) => [.. pages[page].Things().ToArray().Select(thing =>
    {
        Choose(page, thing.Choose);
        return InAnyOrder;
    })];

    /// <summary>What has a popup of its own is opened anew.</summary>
    void Choose(string page, Action choose)
    {
        if (pages[page].Open == null)
            game.CloseAll();
        else if (isPopup && PopupManager.Instance.Top == null)
            Enter(page);
        Rand.Seed(1);
        ClearToast();
        choose();
        game.Settle();
        game.Run(0.2);
    }

    /// <summary>The next one need not wait.</summary>
    static void ClearToast()
    {
        ToastManager.Instance.isShowing = false;
        ToastManager.Instance.toastObj.SetActive(false);
    }

    static void StandStill()
    {
        GalleryGuide.StandStill();
        DecodeData.Set(GAMESTATE.LEVEL, Level);
        WKEncryptedData.SetInt("FirstShowTalent", 1);
    }

    static void Start()
    {
        if (!ItemManager.instanceExists)
            new SceneObject("Items") { new ItemManager() }.Place();
        _ = UpdateProfileBehaviour.Instance; // asks the world, which knows who has called it
        RequestBehaviour.PostRequest(new PingRequest(), static reply => SyncUtils.SetPassword(reply.s));
    }

    void Enter(string page)
    {
        game.CloseAll();
        game.RunUntil(static () => !ToastManager.Instance.isShowing, 5);
        if (page != "Tech") // the cores of which nobody has earned
            Start();
        game.Load(page is "Cards" or "Tech" or "Talents" ? TalentManager.Scene : HangarTabs.Scene);
        game.Run(1);
        pages[page].Open?.Invoke();
        game.Run(0.5);
        isPopup = PopupManager.Instance.Top != null;
    }

    /// <summary>Whatever it costs, or counts.</summary>
    static string NameOf(Button button) => WithoutFigures(PageText.Of(button));

    /// <summary>What has come and, behind a line, what is no longer there. Other figures are no other thing.</summary>
    static string Change(string before, string now)
    {
        var gone = before.Split(" · ").ExceptBy(now.Split(" · ").Select(WithoutFigures), WithoutFigures);
        return $"{New(before, now)} – {string.Join(" · ", gone.Take(Told))}".TrimEnd(' ', '–');
    }

    static string New(string before, string now) => PageText.Without(now, before, Told);

    static string WithoutFigures(string text) => string.Concat(text.Where(static sign => !char.IsDigit(sign)));

    /// <summary>What is his may stand before other things, and what was new no longer is.</summary>
    static string InAnyOrder => string.Join(" · ", Seen().Replace(Shown, "").Split('·', StringSplitOptions.TrimEntries).Distinct().Order());

    /// <summary>A sign that stands there many times in a row is told once, and of a long row of them only their number.</summary>
    static string Shown
    {
        get
        {
            var text = SameSigns().Replace(Counting().Replace(PageText.Seen(), ""), static row => $"{row.Groups[1].Value.TrimEnd()}x{row.Length / row.Groups[1].Length} ");
            return LongRow().Replace(text, static row => $"[{row.Groups[1].Captures.Count} signs] ");
        }
    }

    [GeneratedRegex(@"• |NEW · |↑ (?=\(ship)")]
    private static partial Regex Seen();

    /// <summary>What he has, which runs up and down.</summary>
    [GeneratedRegex(@"(?:\[plus\] \[\w+\]|↑ \[energy\]) [\d,]+(?: · |$)")]
    private static partial Regex Counting();

    [GeneratedRegex(@"((?:\[[\w -]+\]|[↑•]) )\1+")]
    private static partial Regex SameSigns();

    [GeneratedRegex(@"(\[[\w -]+\](?:x\d+)? ){6,}")]
    private static partial Regex LongRow();
}
