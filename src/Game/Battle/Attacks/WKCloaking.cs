namespace Torvane;

/// <summary>
/// Fades a boss or an enemy out and in again, at its own time or when it is told. Nobody can hit a boss that is not seen, unless it lets him.
/// All that wears the same look fades together.
/// </summary>
public class WKCloaking : Component
{
    const float FromNow = -2;

    public WKBossController boss;
    public SceneObject[] enableOnCloak = [];      // seen only while it is not
    public bool isCloaked;
    public bool getHitCloaked;
    public Look mat;
    public float duration = 1;                    // of a fade
    public float autoDisengage = 5;               // seconds until it is seen again; 0 is never
    public float[] randomAutoCloak = [];          // seconds until it hides by itself, from the least to the most
    public float minAlpha;
    public AudioSource aSrc;                      // runs backwards when it comes back
    public bool visibleOnEnable = true, visibleOnDisable = true;
    public bool disengageOnEnable;                // fades in at first

    protected float _alpha = 1;

    readonly List<(WKBaseModule Module, bool HadBar)> mods = [];
    Tween twn;

    /// <summary>1 is seen, 0 is not.</summary>
    public float alpha
    {
        get => _alpha = mat?.Tint.A ?? _alpha;
        set
        {
            _alpha = value;
            mat?.Tint = mat.Tint.Fade(value);
        }
    }

    public void Engage()
    {
        if (isCloaked)
            return;
        isCloaked = true;
        Fade(minAlpha, duration);
        if (autoDisengage > 0)
            Run(DelayDisengage());
        if (!getHitCloaked && boss != null)
            HideModules();
        foreach (var thing in enableOnCloak)
            thing.SetActive(true);
        PlaySound(1);
    }

    public void Disengage()
    {
        if (!isCloaked)
            return;
        HaltAll();
        isCloaked = false;
        Fade(1, duration);
        ShowModules();
        foreach (var thing in enableOnCloak)
            thing.SetActive(false);
        PlaySound(-1);
        CloakLater();
    }

    /// <param name="from">Below -1 it is what is seen of it now.</param>
    public void Fade(float to, float dur, float from = FromNow)
    {
        var start = from < -1 ? alpha : from;
        twn.Stop();
        alpha = start;
        twn = Tweens.Drive(this, start, to, dur, value => alpha = value);
    }

    protected override void OnWake() => alpha = _alpha;

    protected override void OnEnabled()
    {
        if (disengageOnEnable)
        {
            alpha = 0;
            isCloaked = true;
            Disengage();
            return;
        }
        if (visibleOnEnable)
            alpha = 1;
        CloakLater();
    }

    /// <summary>Who comes back from the pool must not be seen and yet out of reach.</summary>
    protected override void OnDisabled()
    {
        twn.Stop();
        if (!visibleOnDisable)
            return;
        alpha = 1;
        isCloaked = false;
        ShowModules();
        foreach (var thing in enableOnCloak)
            thing.SetActive(false);
    }

    void CloakLater()
    {
        if (randomAutoCloak.Length == 2)
            Run(AutoCloak(randomAutoCloak.GetRandomWithin()));
    }

    IEnumerator<Wait> AutoCloak(float dur)
    {
        yield return dur;
        Engage();
    }

    IEnumerator<Wait> DelayDisengage()
    {
        yield return autoDisengage;
        Disengage();
    }

    void HideModules()
    {
        mods.Clear();
        foreach (var module in boss.childModules)
            if (module.hitBox is { On: true })
            {
                mods.Add((module, module.healthBar is { Host.ActiveSelf: true }));
                module.hitBox.On = false;
                module.healthBar?.Host.SetActive(false);
            }
    }

    void ShowModules()
    {
        foreach (var (module, hadBar) in mods)
        {
            if (module.isDead)
                continue;
            module.hitBox.On = true;
            if (hadBar && boss is not { hideHealthBars: true })
                module.healthBar.Host.SetActive(true);
        }
        mods.Clear();
    }

    void PlaySound(float pitch)
    {
        if (aSrc == null)
            return;
        aSrc.Pitch = pitch;
        aSrc.Play();
    }
}
