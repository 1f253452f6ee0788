/*
 * Picks one of three gun sets from timebonus. OnFrame works out the state that the time calls for,
 * and when it differs from GunState, TranferStateAnim passes it to the animator and leaves just
 * that set switched on. The comparison keeps this from being repeated every frame.
 */
namespace Torvane;

/// <summary>Changes the guns of a boss with the time of the battle.</summary>
public sealed class BossWorldGunController : Component
{
    public enum State { Noting, State1, State2, State3 }

    const int Second = 61, Third = 151;

    public State GunState;
    public Animator anim;
    public SceneObject Gun1;
    public List<SceneObject> Gun2 = [], Gun3 = [];
    public TimeController timeController;

    public void SetActiveGun2(bool isOn) => Gun2.ForEach(gun => gun.SetActive(isOn));

    public void SetActiveGun3(bool isOn) => Gun3.ForEach(gun => gun.SetActive(isOn));

    public void TranferStateAnim()
    {
        if (GunState == State.Noting)
        {
            Log.Info("Nothing !!!!!!!!!!!");
            return;
        }
        // The animator counts from 0, so State1 becomes 0 and State3 becomes 2.
        anim.Set("State", GunState - State.State1);
        Gun1.SetActive(GunState == State.State1);
        SetActiveGun2(GunState == State.State2);
        SetActiveGun3(GunState == State.State3);
    }

    protected override void OnBegin() => timeController ??= TimeController.Instance;

    protected override void OnFrame()
    {
        // A timebonus of 60 is still State1, 61 and 150 are State2, and 151 is State3.
        var now = timeController.timebonus switch { < Second => State.State1, < Third => State.State2, _ => State.State3 };
        if (now == GunState)
            return;
        GunState = now;
        TranferStateAnim();
    }
}
