using System.Collections;
using System.Numerics;

namespace Torvane.Engine;

/// <summary>
/// Plays the states of an object. Showing the object starts the first; parameters, a state's end or <see cref="Play(string)"/> lead to others.
/// <code>
/// new Animator
/// {
///     new Clip("Idle", 2, loop: true).Turn("wing", (0, 0), (1, 12), (2, 0)),
///     new Clip("Hide", 0.3f).Fade("", (0, 1), (0.3f, 0)).To("Idle", If.Off("isHide")),
///     new FromAny("Hide", If.On("isHide")),
/// }
/// </code>
/// What a state moved and the next one does not returns to where it was at first.
/// </summary>
public sealed class Animator : Component, IEnumerable
{
    const double Rounding = 1e-5;

    public List<Clip> Clips = [];
    public List<FromAny> Passages = [];

    /// <summary>1 is as written; 0 freezes the pose and calls nothing.</summary>
    public float Speed = 1;

    /// <summary>Plays on while the game's time stands still.</summary>
    public bool Unscaled;

    internal int place = -1;

    readonly Dictionary<string, float> parameters = [];
    readonly List<Slot> slots = [];
    readonly Dictionary<Clip, Slot[]> slotsOf = [];
    Slot[] moved = [], leaving = [];
    Clip clip;
    double time;
    int nextCall, entries;
    float blend, blendLeft;

    /// <summary>One value of one object that some state moves.</summary>
    sealed class Slot
    {
        public object Target;
        public Channel Channel;
        public Vector4 Rest, From;
        public object RestThing;
    }

    /// <summary>The running state's name; empty while the object is hidden.</summary>
    public string State => clip?.Name ?? "";

    /// <summary>How far the running state is, 0 to 1; a loop begins again at 0.</summary>
    public float Progress => clip == null ? 0 : (float)(time / clip.Length);

    /// <summary>True while one pose melts into another.</summary>
    public bool InTransition => blendLeft > 0;

    public void Add(Clip state) => Clips.Add(state);

    public void Add(FromAny passage) => Passages.Add(passage);

    public bool HasState(string state) => Find(state) != null;

    /// <summary>The length of a state in seconds, 0 where there is none.</summary>
    public float LengthOf(string state) => Find(state)?.Length ?? 0;

    /// <summary>Goes to a state; one that runs already goes on.</summary>
    public void Play(string state)
    {
        if (clip?.Name != state)
            Play(state, 0);
    }

    /// <summary>Starts a state anew, at a share of its length. On a hidden object it does nothing.</summary>
    public void Play(string state, float from)
    {
        if (!Host.Active)
            return;
        if (Find(state) is { } next)
            Enter(next, from, 0);
        else
            Log.Warn($"{this} has no state \"{state}\".");
    }

    public void Set(string parameter, bool value) => parameters[parameter] = value ? 1 : 0;

    public void Set(string parameter, float value) => parameters[parameter] = value;

    /// <summary>Pulls a trigger: it stays so until a change of state uses it up.</summary>
    public void Pull(string trigger) => parameters[trigger] = 1;

    public void Unpull(string trigger) => parameters[trigger] = 0;

    public float Number(string parameter) => parameters.GetValueOrDefault(parameter);

    public bool HasParameter(string name)
    {
        foreach (var passage in Passages)
            if (Asks(passage, name))
                return true;
        foreach (var state in Clips)
            foreach (var passage in state.Passages)
                if (Asks(passage, name))
                    return true;
        return false;
    }

    protected internal override void OnEnabled()
    {
        Animators.Add(this);
        // A state that was asked for in the same activation stands.
        if (clip == null && Clips.Count > 0)
            Enter(Clips[0], 0, 0);
    }

    protected internal override void OnDisabled()
    {
        Animators.Remove(this);
        clip = null;
        blendLeft = 0;
        // Switched off alone, it leaves the pose and the parameters as they are.
        if (Host.Active)
            return;
        parameters.Clear();
        foreach (var slot in moved)
            Return(slot);
        moved = [];
    }

    internal void Step()
    {
        var delta = (Unscaled ? Time.UnscaledDelta : Time.Delta) * Speed;
        if (delta <= 0 || clip == null)
            return;
        time += delta;
        blendLeft = Math.Max(0, blendLeft - delta);
        if (!Advance())
            return;
        var way = Open(Passages, false) ?? Open(clip.Passages, false);
        if (way != null)
            Take(way, 0);
        else
            Show();
    }

    /// <summary>Makes all calls up to now, in order. False where one of them, or the end, has led elsewhere.</summary>
    bool Advance()
    {
        var entry = entries;
        var calls = clip.Calls;
        while (true)
        {
            while (nextCall < calls.Count && calls[nextCall].At <= time + Rounding)
            {
                calls[nextCall++].Call(Host);
                if (entries != entry || clip == null)
                    return false;
                if (Speed <= 0)
                    return true;
            }
            if (time < clip.Length - Rounding)
                return true;
            if (Open(clip.Passages, true) is { } way)
            {
                Take(way, Math.Max(0, time - clip.Length));
                return false;
            }
            if (!clip.Loops)
            {
                time = clip.Length;
                return true;
            }
            time = Math.Max(0, time - clip.Length);
            nextCall = 0;
        }
    }

    Passage Open<T>(List<T> ways, bool atEnd) where T : Passage
    {
        foreach (var way in ways)
            if (way.AtEnd == atEnd && (way is not FromAny || way.To != clip.Name) && Holds(way.When))
                return way;
        return null;
    }

    bool Holds(If[] conditions)
    {
        foreach (var condition in conditions)
            if (!condition.Holds(Number(condition.Parameter)))
                return false;
        return true;
    }

    void Take(Passage way, double late)
    {
        foreach (var condition in way.When)
            if (condition.IsTrigger)
                Unpull(condition.Parameter);
        if (Find(way.To) is not { } next)
        {
            Log.Error($"{this} has no state \"{way.To}\", where \"{clip.Name}\" leads.");
            return;
        }
        Enter(next, 0, way.Blend);
        time = late;
    }

    void Enter(Clip next, float from, float melt)
    {
        entries++;
        // All of them now, while everything still stands where it was at first.
        if (slotsOf.Count == 0)
            foreach (var state in Clips)
                SlotsOf(state);
        var driven = SlotsOf(next);
        (blend, blendLeft) = (melt, melt);
        leaving = melt > 0 ? moved : [];
        if (melt > 0)
        {
            foreach (var slot in moved)
                Remember(slot);
            foreach (var slot in driven)
                Remember(slot);
        }
        else
            foreach (var slot in moved)
                if (Array.IndexOf(driven, slot) < 0)
                    Return(slot);
        moved = driven;
        clip = next;
        time = Math.Clamp(from, 0, 1) * next.Length;
        nextCall = 0;
        while (nextCall < next.Calls.Count && next.Calls[nextCall].At < time - Rounding)
            nextCall++;
        Show();
    }

    void Show()
    {
        var share = blend > 0 ? Ease.InOutSine.At(1 - blendLeft / blend) : 1;
        if (leaving.Length > 0)
        {
            foreach (var slot in leaving)
                if (Array.IndexOf(moved, slot) < 0)
                    Put(slot, slot.Rest, slot.RestThing, share);
            if (blendLeft <= 0)
                leaving = [];
        }
        // A track may hide the very object, which ends the state.
        var shown = clip;
        for (var i = 0; i < moved.Length && clip == shown; i++)
        {
            var track = shown.Tracks[i];
            var value = track.At((float)time);
            Put(moved[i], value, track.Things?[(int)value.X], share);
        }
    }

    static void Put(Slot slot, Vector4 value, object thing, float share)
    {
        if (slot == null || !slot.Target.Alive())
            return;
        if (slot.Channel == Channel.Picture)
            ((IPictured)slot.Target).Picture = (Picture)thing;
        else
            slot.Channel.Write(slot.Target, share < 1 ? Vector4.Lerp(slot.From, value, share) : value);
    }

    void Return(Slot slot)
    {
        // A clip that hides its own object must not bring it back by this.
        if (slot != null && !(slot.Channel == Channel.Active && ReferenceEquals(slot.Target, Transform)))
            Put(slot, slot.Rest, slot.RestThing, 1);
    }

    static void Remember(Slot slot)
    {
        if (slot?.Channel.Read != null && slot.Target.Alive())
            slot.From = slot.Channel.Read(slot.Target);
    }

    /// <summary>Finds what a state moves, once for each state.</summary>
    Slot[] SlotsOf(Clip state)
    {
        if (slotsOf.TryGetValue(state, out var found))
            return found;
        found = new Slot[state.Tracks.Count];
        for (var i = 0; i < found.Length; i++)
        {
            var track = state.Tracks[i];
            if (Target(track) is { } target)
                found[i] = SlotOf(target, track.Channel);
            else
                Log.Warn($"{this}: the state \"{state.Name}\" moves \"{track.Path}\", which has no {track.Channel.Kind.Name}.");
        }
        slotsOf.Add(state, found);
        return found;
    }

    object Target(Track track)
    {
        var part = track.Path == "" ? Transform : Transform.Find(track.Path);
        if (part is null || track.Channel.Kind == typeof(Transform))
            return part;
        // Where there is a group all in it fades, not only what lies behind.
        if (track.Channel == Channel.Alpha && part.Host.Get<CanvasGroup>() is { } group)
            return group;
        foreach (var component in part.Host.components)
            if (track.Channel.Kind.IsInstanceOfType(component))
                return component;
        return null;
    }

    Slot SlotOf(object target, Channel channel)
    {
        foreach (var slot in slots)
            if (slot.Channel == channel && ReferenceEquals(slot.Target, target))
                return slot;
        var made = new Slot { Target = target, Channel = channel };
        if (channel == Channel.Picture)
            made.RestThing = ((IPictured)target).Picture;
        else
            made.Rest = channel.Read(target);
        slots.Add(made);
        return made;
    }

    Clip Find(string state)
    {
        foreach (var candidate in Clips)
            if (candidate.Name == state)
                return candidate;
        return null;
    }

    static bool Asks(Passage passage, string parameter)
    {
        foreach (var condition in passage.When)
            if (condition.Parameter == parameter)
                return true;
        return false;
    }

    IEnumerator IEnumerable.GetEnumerator() => Clips.GetEnumerator();
}
