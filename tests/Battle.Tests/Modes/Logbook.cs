using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>Of somebody who flies alone: after each deed what he is told and reads, what has moved in the save, and what his ship has become.</summary>
/// <param name="unnoticed">Begins the names of what does not matter there.</param>
sealed partial class Logbook(params string[] unnoticed)
{
    const string Toast = "Show Toast: ";

    readonly Dictionary<string, List<string>> seen = [];
    readonly List<string> toasts = [];
    string last;

    public List<string> Lines { get; } = [];

    static bool IsFlying => GameManager.Instance != null;

    static Component Result => EndTests.Result ?? Scenes.Find<EndSharedBoss>();

    static string Page => PopupManager.Instance.Top?.GetType().Name ?? Result?.GetType().Name ?? Scenes.Current;

    /// <summary>Once, and anew when the program has been restarted.</summary>
    public void Listen() => Log.Written += line =>
    {
        if (line.Text.StartsWith(Toast, StringComparison.Ordinal) && !Passing().IsMatch(line.Text))
            toasts.Add(line.Text[Toast.Length..].Replace('\n', ' '));
    };

    /// <summary>Of a page that he has seen before only what has come, and behind a dash what has gone. A battle is told anew.</summary>
    /// <param name="isCounted">Not where a new day begins, which brings much to all.</param>
    public void Note(string deed, Action act, bool isCounted = true)
    {
        toasts.Clear();
        var moved = Ledger.Of(act, unnoticed);
        var (page, now) = (Page, Read());
        var gone = page == last || !IsFlying ? seen.GetValueOrDefault(page, []).ToList() : [];
        var come = now.FindAll(text => !gone.Remove(text));
        var told = $"{string.Join(" · ", come)}{(gone.Count > 0 ? " – " : "")}{string.Join(" · ", gone)}";
        string[] parts =
        [
            page == last || IsFlying ? "" : $"({page})", told.Trim(), string.Join(' ', toasts.Distinct().Select(static text => $"\"{text}\"")),
            moved == "" || !isCounted ? "" : $"→ {moved}",
        ];
        Lines.Add($"    {deed}: {string.Join(' ', parts.Where(static part => part != ""))}");
        (seen[page], last) = (now, page);
    }

    static List<string> Read() => Scenes.Current == "Home" && PopupManager.Instance.Top == null ? []
        : [.. PageText.Now().Split(" · ").Select(WithoutToast).Where(static text => text != "" && !Passing().IsMatch(text) && !IsCountDown(text)), .. IsFlying && Result == null ? Flown() : []];

    /// <summary>Of the seconds in which a lost ship can come back.</summary>
    static bool IsCountDown(string text) => text.Length == 1 && char.IsDigit(text[0]) && UIGameplay.instance is { isShowSaveMe: true };

    /// <summary>A popup hides it.</summary>
    static string WithoutToast(string text) => PopupManager.Instance.Top == null && ToastManager.Instance is { toastObj.Active: true } toasts
        && text.EndsWith(toasts.textToast.Text.Replace('\n', ' '), StringComparison.Ordinal) ? text[..^toasts.textToast.Text.Length].Trim() : text;

    /// <summary>What a player sees of his ship, and what it is.</summary>
    static IEnumerable<string> Flown()
    {
        var (battle, ship, gun) = (GameManager.Instance, Player.Instance, PlayerController.Instance);
        yield return $"ship {gun.typeBull + 1} in skin {RoomManager.GetShipSkinIndex(gun.typeBull)}";
        if (PowerController.Instance is { } power)
            yield return $"weapon {gun.levelBull + 1}, shown as {power.mesh.Text} in {power.powerIndex.Count(static mark => mark.ActiveSelf)} marks";
        yield return $"drones {battle.miniLeft} and {battle.miniRight}";
        yield return $"{Sortie.Now.lives} lives more";
        if (battle.groupLife is { } lives)
            yield return $"{lives.lifes.Count(static life => life.ActiveSelf)} hearts";
        foreach (var (name, booster) in new[] { ("bomb", battle.hud.btnBomb), ("shield", battle.hud.btnShield), ("support", battle.hud.btnSupport) })
            if (booster.Host.Active)
            {
                var at = booster.Transform.Position - (battle.hud.isButtonDocked ? default : ship.Transform.Position);
                yield return $"{name} x{booster.uses.Text} {at.X:0.0}, {at.Y:0.0} from {(battle.hud.isButtonDocked ? "the middle" : "the ship")}";
            }
        foreach (var thing in battle.droppingBonuses.Where(static thing => thing.Active).Select(static thing => thing.Get<BonusController>()).Where(static thing => thing != null))
            yield return $"{(BonusController.IsShip(thing.type) ? $"ship {thing.type + 1}" : "a pickup")} falls{(thing.shipSign is { Host.Active: true, Picture: var sign } ? sign == Atlas.Load("pickups/weaker") ? ", weaker" : ", stronger" : "")}";
        if (battle.timeFuel > 0)
            yield return FormattableString.Invariant($"{battle.timeFuel:0} s of slow motion");
        if (SoundManager.instance.GetSoundPref() == 0)
            yield return "no sounds";
        if (SoundManager.instance.GetMusicPref() == 0)
            yield return "no music";
        if (Scenes.Find<OpeningBubble>() != null)
            yield return "a bubble";
        if (ItemManager.isInvi || ship.SafeLife)
            yield return "safe";
        if (!ship.Host.Active)
            yield return "no ship";
        if (Time.Scale != 1)
            yield return Time.Scale == 0 ? "all stands still" : "slow";
        if (Audio.Volume == 0)
            yield return "silence";
    }

    /// <summary>What counts by itself.</summary>
    [GeneratedRegex(@"^(\[clock\] )?(\d+:)+\d\d$|^\[(clock|skull)\] \d+$|^\+\d+$|\d\d:\d\d$|^\d+\.\d s$|Pilots: |lucky pilot|Letters found|^\[medal\] x")]
    private static partial Regex Passing();
}
