namespace Torvane;

/// <summary>
/// What the bosses of the world share. Their health is what all players have left of it, far more than one battle can take, so none of their parts ever
/// falls: new guns come with the time instead.
/// </summary>
static class WorldBosses
{
    const string Path = "DataBossCampaign/";

    /// <summary>The kinds in the order of <see cref="WorldBossConfig.bossType"/>.</summary>
    static readonly (string Slot, string Name, int Sky)[] all = [("CityWhale", "ZOZI DADEDEDUR", 41), ("EyeOfStorm", "VADAZE VAZAV", 121)];

    /// <summary>Every kind but the first is the second one.</summary>
    static (string Slot, string Name, int Sky) Now => all[GAMESTATE.bossWorld.bossType == 0 ? 0 : 1];

    public static string Name => Now.Name;

    public static string Slot => Path + Now.Slot;

    /// <summary>The name of its template, without the folder.</summary>
    public static string SlotName => Now.Slot;

    /// <summary>Where it is fought.</summary>
    public static Region Region => Region.OfLevel(Now.Sky);

    public static SceneObject Make(string name, BossDesign design) => new("BossWorld")
    {
        new WKBossVariant { prefab = new("Bosses/World/" + name, () => design.Build()), modulesCanDie = BoolState.False, pathPrefix = "Boss/Body/" },
        new BossCampain(),
    };

    /// <summary>For the end of a design. What a part has left would tell nothing.</summary>
    public static void Share(WKBossController boss)
    {
        boss.BossWorld = true;
        boss.Host.Add(new SharedBossTemper());
        foreach (var part in boss.childModules)
        {
            part.healthBar.Host.SetActive(false);
            part.healthBar = null;
            part.relativeDpsResist = 0.15f; // players are ranked by their damage, whichever ship they have
        }
    }

    /// <summary>A gun that fires on and on while it is shown.</summary>
    public static SceneObject Gun(string name, QorBaseShot shot, float pause, Vector2 at = default, float wait = 0.8f)
    {
        shot.shotAudioVolume = 0.6f;
        return new(name, at: at, active: false) { shot, new QorShotCtrl { _StartOnEnable = true, _StartOnEnableDelay = wait, _ShotList = [new(shot, pause)] } };
    }
}
