/*
 * Resolves the text a clip passes into animators and animations under the boss, then plays, stops
 * or sets them. Single objects are found by path through At, and a path that leads nowhere makes
 * the call do nothing. Child animators come from childAnims instead, filtered by MayPlay where all
 * or a random one may answer. Several of the starting calls also need a running fight and a boss
 * that is not jumping, while the stopping calls work at any time.
 */
namespace Torvane;

/// <summary>Calls that play other animators and animations of the boss.</summary>
public partial class WKAnimEvent
{
    const string Chance = "|rnd";

    public Animator[] childAnims = [];
    public WKAnimBase[] anims = [];

    // What the boss has lost is not played any more.
    public List<string> disabledPathStates = [];

    /// <summary>
    /// States lost by one child animator only, whereas disabledPathStates holds whole "path|state"
    /// texts and is the same list as the parentEvent's, where there is one.
    /// </summary>
    readonly Dictionary<Animator, List<string>> childAnimDisabledStates = [];
    readonly List<WKAnimEvent> childAnimEvents = [];

    /// <summary>"state" plays it on all child animators, "state|rnd" on one of them, "state|2" on that one.</summary>
    public void OnPlayChildrenAnim(string argument)
    {
        var hasParts = Split(argument, out var state, out var which);
        if (argument.Contains(Chance))
        {
            // The choice is made among those able to play the state, so a hidden or excluded child
            // does not use up the turn.
            var able = Array.FindAll(childAnims, animator => MayPlay(animator, state));
            if (able.Length > 0)
                able.GetRandomELement().Play(state, 0);
        }
        else if (hasParts)
        {
            // The number is a place in childAnims, counted from 0; text that is no number, or a
            // place outside the array, plays nothing.
            if (int.TryParse(which, out var index) && childAnims.ElementAtOrDefault(index) is { } animator)
                animator.Play(state, 0);
        }
        else
            foreach (var animator in childAnims)
                if (MayPlay(animator, state))
                    animator.Play(state, 0);
    }

    public void OnRndChildInvoke(string pathAndMethod)
    {
        // Only children that carry a WKAnimEvent of their own are listed, which OnWake gathers, so
        // the list may be empty.
        if (childAnimEvents.Count > 0)
            childAnimEvents.GetRandomElement().OnInvoke(pathAndMethod);
    }

    public void ExcludeChildAnimState(Animator animator, string state)
    {
        if (!childAnimDisabledStates.TryGetValue(animator, out var states))
            childAnimDisabledStates.Add(animator, states = []);
        states.AddDistinct(state);
    }

    public void OnPlayAnimator(string pathAndState)
    {
        // The refusal compares the full text: losing one state of an animator leaves its other
        // states playable.
        if (IsPlaying && !IsJumping && !disabledPathStates.Contains(pathAndState) && Split(pathAndState, out var path, out var state)
            && At<Animator>(path) is { On: true } animator)
            animator.Play(state, 0);
    }

    /// <summary>From now on <see cref="OnPlayAnimator"/> refuses this.</summary>
    public void OnDisableAnimator(string pathAndState) => disabledPathStates.AddDistinct(pathAndState);

    public void OnPlayAnimatorAttack(string path)
    {
        if (IsPlaying && !IsJumping)
            At<Animator>(path)?.Play("Attack");
    }

    public void OnTriggerAnim(string pathTriggerAndIsOn)
    {
        if (pathTriggerAndIsOn.Split('|') is not [var path, var trigger, var isOn, ..] || At<Animator>(path) is not { On: true } animator)
            return;
        // A pull still waiting is cleared first, so "true" leaves one fresh pull and any other
        // word just takes the old one back.
        animator.Unpull(trigger);
        if (isOn.Equals("true", StringComparison.OrdinalIgnoreCase))
            animator.Pull(trigger);
    }

    public void OnSetEnableAnimator(string pathAndEnable)
    {
        if (Split(pathAndEnable, out var path, out var enable) && At<Animator>(path) is { } animator)
            animator.On = enable == "true";
    }

    public void OnSetBoolTrue(string parameter) => owner.anim.Set(parameter, true);

    public void OnSetBoolFalse(string parameter) => owner.anim.Set(parameter, false);

    public void OnRandomizeVar(int max) => owner.anim.Set("rndVar", Rand.Range(0, max + 1));

    public void OnSimpleAnimGroupPlay(string pathAndClip)
    {
        if (IsPlaying && !IsJumping && Split(pathAndClip, out var path, out var clip))
            At<WKSimpleAnimGroup>(path)?.Play(clip);
    }

    public void OnAnimGroupPlay(string path)
    {
        if (IsPlaying && !IsJumping)
            At<WKAnimGroup>(path)?.Play();
    }

    public void OnAnimGroupStop(string path) => At<WKAnimGroup>(path)?.Stop();

    public void OnAnimPlay(string path) => At<WKAnimBase>(path)?.Play();

    public void OnAnimStop(string path) => At<WKAnimBase>(path)?.Stop(false);

    public void AlignHPBars()
    {
        foreach (var upright in Host.AllInChildren<WKKeepRotation>(inactive: true))
        {
            upright.Align();
            upright.Scale();
        }
    }

    /// <summary>
    /// An animator without an entry has lost nothing; empty places in childAnims and inactive
    /// objects are turned down here.
    /// </summary>
    bool MayPlay(Animator animator, string state) =>
        animator is { Host.Active: true } && !(childAnimDisabledStates.TryGetValue(animator, out var lost) && lost.Contains(state));
}
