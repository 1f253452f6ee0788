namespace Torvane;

/// <summary>
/// A kind of battle. Each has a class in this folder, which stands in no list and says by what it differs from a plain level. All that depends on the kind
/// of battle is a rule here, so nobody asks which one it is. The loading scene leads to the battle's own. What is played in the scene of another mode,
/// or counts as its kind, derives from it.
/// </summary>
abstract partial class BattleMode(GamePlayMode kind, string scene = null, string loading = null)
{
    /// <summary>Those that others derive from stand before them.</summary>
    static readonly BattleMode[] all = [.. typeof(BattleMode).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(BattleMode)) && !type.IsAbstract)
        .Select(static type => (BattleMode)Activator.CreateInstance(type)).OrderBy(static mode => mode.Depth)];

    static readonly BattleMode[] byKind = [.. Enum.GetValues<GamePlayMode>().Select(static kind => all.FirstOrDefault(mode => mode.Kind == kind))];

    /// <summary>One that no table of quests or reports knows by a name of its own.</summary>
    protected BattleMode(string scene, string loading) : this((GamePlayMode)(-1), scene, loading) { }

    public static IEnumerable<BattleMode> All => all;

    /// <summary>That of the running battle. Where there is none, all is as in the campaign.</summary>
    public static BattleMode Current => GameManager.Instance.OrNull()?.Mode ?? Of(GamePlayMode.Campaign);

    public GamePlayMode Kind => kind;

    public string Loading => loading;

    /// <summary>The usual mode of a kind.</summary>
    public static BattleMode Of(GamePlayMode kind) => byKind[(int)kind];

    public static BattleMode Of<T>() where T : BattleMode => Array.Find(all, static mode => mode is T);

    /// <summary>The mode of a battle that is on its way into this scene.</summary>
    public static BattleMode Of(string scene) => all.LastOrDefault(mode => mode.Scene == scene && mode.IsAsked);

    // The scene.

    /// <summary>The player is on his way to this mode, where several have one scene.</summary>
    public virtual bool IsAsked => true;

    /// <summary>A mode may bring a manager of its own.</summary>
    protected virtual GameManager Manager() => new();

    /// <summary>The player has chosen how hard it is.</summary>
    protected virtual bool HasDifficulty => false;

    /// <summary>Whatever was chosen for another kind of battle counts for nothing in this one, however the player has come here.</summary>
    public virtual GameManager MakeManager()
    {
        if (!HasDifficulty)
            GameManager.difficultLevelCampaign = 0;
        if (this is not MatchMode)
            PvPGameManager.CheckResetPVPMode();
        var manager = Manager();
        manager.Mode = this;
        return manager;
    }

    /// <summary>The battle begins; its level is not there yet.</summary>
    public virtual void Enter(GameManager battle) { }

    /// <summary>Its level is there.</summary>
    public virtual void Start(GameManager battle) { }

    public virtual void Leave(GameManager battle) { }

    /// <summary>Remembers that the player has been here.</summary>
    public virtual string FirstPlayKey => null;

    /// <summary>
    /// What stands in the scene besides what every battle has. Most modes load a level with its waves; others bring a <see cref="LevelManager"/>.
    /// </summary>
    public virtual IEnumerable<SceneObject> Parts() => [];

    /// <summary>Traps are awake from the start. In other modes a level may call for them.</summary>
    public virtual bool HasTraps => false;

    /// <summary>What is made beforehand, by the names of pools, so that the first one comes without a hitch. Bosses that come alone need none of it.</summary>
    public virtual IEnumerable<string> MadeAhead => GameManager.Prewarmed;

    public virtual Region Region => Region.OfLevel(GameManager.levelScene);

    [Scene]
    static IEnumerable<(string, Func<IEnumerable<SceneObject>>)> Scenes()
    {
        foreach (var mode in all.DistinctBy(static mode => mode.Scene))
        {
            if (mode.Loading != null)
                yield return (mode.Loading, () => LoadingScenes.To(mode.Scene));
            yield return (mode.Scene, () => BattleScenes.Build(mode.Scene));
        }
    }

    string Scene => scene;

    int Depth
    {
        get
        {
            var depth = 0;
            for (var type = GetType(); type != typeof(BattleMode); type = type.BaseType)
                depth += type.IsAbstract ? 0 : 1;
            return depth;
        }
    }
}
