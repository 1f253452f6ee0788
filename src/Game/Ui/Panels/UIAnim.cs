namespace Torvane;

/// <summary>
/// A motion with which a panel comes and goes. One that runs is never interrupted: what is asked of it meanwhile is dropped. A <see cref="UICanvas"/> beside it
/// says when; without one the panel comes with it whenever it is shown.
/// </summary>
public abstract class UIAnim : Component
{
    public enum ANIM { NONE, SHOW, HIDE }

    public record Propertys(ANIM Id, float Time = 0.5f, Ease Ease = default);

    /// <summary>Where things wait that come from the side or from above.</summary>
    public const float LEFT_X = -850, UP_Y = 850;

    static int count;

    /// <summary>Tells the motions of a panel apart.</summary>
    public readonly int id = ++count;

    /// <summary>It begins to show; it has hidden.</summary>
    public Action<int, ANIM> OnAnimEnter, OnAnimExit;

    public ANIM state;

    /// <summary>What it can do. It ignores whatever stands not among them.</summary>
    public abstract IReadOnlyList<Propertys> Datas { get; }

    public virtual void Play(ANIM anim)
    {
        if (state != ANIM.NONE || Datas.FirstOrDefault(data => data.Id == anim) is not { } data)
            return;
        if (anim == ANIM.SHOW)
            Stop();
        state = anim;
        if (anim == ANIM.SHOW)
            OnAnimEnter?.Invoke(id, anim);
        Move(data).With(data.Ease).Unscaled().Then(End);

        void End()
        {
            state = ANIM.NONE;
            if (anim == ANIM.HIDE)
                OnAnimExit?.Invoke(id, anim);
        }
    }

    /// <summary>Leaves everything as it stands.</summary>
    public virtual void Stop() => state = ANIM.NONE;

    protected abstract Tween Move(Propertys data);

    protected override void OnEnabled()
    {
        if (Get<UICanvas>() != null)
            return;
        Stop();
        Play(ANIM.SHOW);
    }
}
