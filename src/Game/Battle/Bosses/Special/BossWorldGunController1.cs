/*
 * Swaps the first gun for the second set after 60 seconds, then lights a laser for 3.78 seconds
 * after every 6 of waiting, so that it first burns at 66.
 */
namespace Torvane;

/// <summary>After a minute it fires more guns, and a laser again and again.</summary>
public sealed class BossWorldGunController1 : Component
{
    const float Calm = 60, BeforeLaser = 6, Burning = 3.78f;

    public Animator anim;
    public SceneObject Gun1;
    public List<SceneObject> Gun2 = [];
    public SceneObject Lazer;

    public void SetActiveGun2(bool isOn) => Gun2.ForEach(gun => gun.SetActive(isOn));

    public void NextSate2()
    {
        Gun1.SetActive(false);
        SetActiveGun2(true);
        Run(Burn());
    }

    protected override void OnBegin() => After(Calm, NextSate2);

    IEnumerator<Wait> Burn()
    {
        yield return BeforeLaser;
        anim.Set("NextState", 1);
        Lazer.SetActive(true);
        yield return Burning;
        Lazer.SetActive(false);
        anim.Set("NextState", 2);
        // Keeps the cycle going: it starts a new Burn while this one ends, and sets guns that are
        // already set.
        NextSate2();
    }
}
