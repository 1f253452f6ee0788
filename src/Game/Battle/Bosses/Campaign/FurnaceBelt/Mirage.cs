namespace Torvane;

/// <summary>While its boss is hidden it goes to one of three places; when it shows itself again something like it stands at the others.</summary>
sealed class Mirage : Component
{
    const float Apart = 2.25f;
    const int Places = 3;

    public WKCloaking cloak;
    public Transform stage;                       // on which the boss moves
    public SceneObject[] figures = [];
    public Look look;                             // of all figures
    public WKDimBurnEffect fires;                 // only the true one burns

    Tween fading;
    bool isFar;

    /// <summary>Hides the boss; it comes back by itself.</summary>
    public void Shuffle()
    {
        if (cloak.isCloaked)
            return;
        cloak.Engage();
        fires.Dim();
        Fade(0);
        isFar = true;
        After(cloak.duration, Move);
    }

    protected override void OnFrame()
    {
        if (!isFar || cloak.isCloaked)
            return;
        isFar = false;
        Fade(0.92f);
    }

    /// <summary>When the true one dies they vanish with it.</summary>
    protected override void OnDisabled()
    {
        CancelAll();
        foreach (var figure in figures)
            figure.SetActive(false);
    }

    void Move()
    {
        var place = Rand.Range(0, Places);
        stage.LocalPosition = stage.LocalPosition with { X = At(place) };
        for (var i = 0; i < figures.Length; i++)
        {
            figures[i].SetActive(true);
            figures[i].Transform.Position = new(At((place + 1 + i) % Places), Transform.Position.Y + 0.15f * (i - 0.5f));
        }
    }

    static float At(int place) => (place - 1) * Apart;

    void Fade(float to)
    {
        fading.Stop();
        fading = Tweens.Drive(this, look.Tint.A, to, cloak.duration, alpha => look.Tint = look.Tint.Fade(alpha));
    }
}
