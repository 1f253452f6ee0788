namespace Torvane;

/// <summary>Finds another without a partner, and flies its drill with it: to both ends of a line, and home.</summary>
public sealed class Wingman : Component
{
    const float Flight = 1.2f, Sign = 1.4f, Lit = 2.4f, Home = 3;

    /// <summary>From where to where, in turn. All of them leave room on one side.</summary>
    static readonly (Vector2 From, Vector2 To)[] drill =
    [
        (new(-2.9f, -1.2f), new(2.9f, -2.6f)), (new(-1.6f, 1.4f), new(-0.4f, -5.2f)), (new(2.9f, -0.8f), new(0, -4.2f)),
        (new(-2.9f, -3.4f), new(2.9f, -2.2f)), (new(1.6f, 1.4f), new(0.4f, -5.2f)), (new(-2.9f, -0.8f), new(0, -4.2f)),
    ];

    static readonly List<Wingman> alone = [];
    static int step;

    public Enemy enemy;
    public ThunderEffect line;
    public SceneObject mark;
    public QorBaseShot shot;

    Wingman partner;
    bool isThere;

    /// <summary>They fly together, or not at all.</summary>
    bool IsHeld => enemy.isHelpless || partner is { enemy.isHelpless: true };

    protected override void OnWake() => enemy.eFly.OnEndMove += () => isThere = true;

    protected override void OnEnabled()
    {
        isThere = false;
        Run(FindPartner());
    }

    /// <summary>Who is left flies alone, and shoots.</summary>
    protected override void OnDisabled()
    {
        alone.Remove(this);
        Cut();
        Tweens.Stop(enemy.wrapper);
        enemy.wrapper.LocalPosition = default;
        if (partner != null)
        {
            var other = partner;
            (partner.partner, partner) = (null, null);
            other.Cut();
            if (other.Host.Active)
            {
                other.HaltAll();
                other.enemy.wrapper.LocalMoveTo(default, Flight);
                other.Run(other.Fly());
            }
        }
    }

    IEnumerator<Wait> FindPartner()
    {
        yield return Wait.Frame; // the pool shows each new one for a moment, and would part a pair with it
        if (alone.Count == 0)
        {
            alone.Add(this);
            Run(Fly());
            yield break;
        }
        partner = alone[0];
        partner.partner = this;
        alone.Clear();
    }

    IEnumerator<Wait> Fly()
    {
        yield return Rand.Range(1, 2.5f);
        while (true)
        {
            while (!isThere || partner is { isThere: false } || IsHeld)
                yield return 0.2f;
            if (partner == null)
            {
                shot.Shot();
                yield return Home;
                continue;
            }
            var (from, to) = drill[step++ % drill.Length];
            enemy.wrapper.MoveTo(from, Flight).With(Ease.InOutQuad);
            partner.enemy.wrapper.MoveTo(to, Flight).With(Ease.InOutQuad);
            SoundManager.instance.PlaySoundFx("Lock On", 0.5f);
            mark.SetActive(true);
            for (var passed = 0f; passed < Sign; passed += Time.Delta)
            {
                Warnings.Span(mark.Transform, from, to); // it hangs on one that flies
                yield return Wait.Frame;
            }
            mark.SetActive(false);
            line.Host.SetActive(true);
            line.Setup(from, to);
            SoundManager.instance.PlaySoundFx("Zap", 0.8f);
            yield return Lit;
            Cut();
            while (IsHeld)
                yield return Wait.Frame;
            enemy.wrapper.LocalMoveTo(default, Flight).With(Ease.InOutQuad);
            partner.enemy.wrapper.LocalMoveTo(default, Flight).With(Ease.InOutQuad);
            yield return Home;
        }
    }

    void Cut()
    {
        mark.SetActive(false);
        line.Host.SetActive(false);
    }
}
