namespace Torvane;

/// <summary>
/// Carries out what the clips of a boss's animator say: it stands beside that, and each clip calls the methods that begin with "On". What
/// has two parts comes as one text with a bar between them. This file holds what it knows; its calls are sorted by topic.
/// </summary>
public partial class WKAnimEvent : WKBaseAnimEvent
{
    public WKBossController owner;
    public WKAnimEvent parentEvent;        // shares the tables of this one

    public bool isPreview;                 // shows a clip where there is no fight
    public string previewAnim = "P0_S0";

    readonly Dictionary<(Type, string), Component> componentCache = [];

    protected override void OnWake()
    {
        base.OnWake();
        if (anims.Length == 0)
            anims = [.. Host.AllInChildren<WKAnimBase>()];
        foreach (var animation in anims)
            animation.owner = this;
        foreach (var group in Host.AllInChildren<WKAnimGroup>())
            group.owner = this;
        if (parentEvent != null)
        {
            root = parentEvent.root != null ? parentEvent.root : parentEvent.Transform;
            baseShots = parentEvent.baseShots;
            shotCtrls = parentEvent.shotCtrls;
            shakingShots = parentEvent.shakingShots;
            bossTrackXTarget = parentEvent.bossTrackXTarget;
            disabledPathStates = parentEvent.disabledPathStates;
        }
        if (childAnimEvents.Count > 0)
            return;
        foreach (var animator in childAnims)
            if (animator != null && animator.Get<WKAnimEvent>() is { } hub)
                childAnimEvents.Add(hub);
    }

    protected override void OnEnabled()
    {
        if (isPreview && Get<Animator>() is { } animator)
            animator.Play(previewAnim);
    }

    protected override void OnBegin()
    {
        animSpeed = 1;
        IndexShots();
    }

    protected override void OnFrame() => TrackX();

    static bool IsPlaying => GameManager.state == GameManager.State.Playing;

    bool IsJumping => owner is { isJumping: true };

    /// <summary>The first component of a kind on the object at a path.</summary>
    T At<T>(string path) where T : Component
    {
        if (componentCache.TryGetValue((typeof(T), path), out var known))
            return (T)known;
        var found = GetObject(path)?.Get<T>();
        if (found != null)
            componentCache.Add((typeof(T), path), found);
        return found;
    }

    /// <summary>The first component on the object at a path that is the game's own.</summary>
    Component GetScript(string path) =>
        GetObject(path)?.Components.FirstOrDefault(static component => component.GetType().Assembly == typeof(WKAnimEvent).Assembly);

    static bool Number(string text, out float number) =>
        float.TryParse(text, System.Globalization.NumberStyles.Float, System.Globalization.CultureInfo.InvariantCulture, out number);
}
