namespace Torvane;

/// <summary>Three guns by the clock: the clips of its animator show and hide them, and every so often it goes on to another clip.</summary>
public sealed class Boss128controller : Component
{
    static readonly (float Wait, int State)[] hours = [(35, 1), (10, 2), (10, 5)];

    public Animator animBoss;
    public SceneObject Gun1, Gun2, Gun3;
    public QorShotCtrl ubhGUn1, ubhGUn2, ubhGUn3;

    public void SetActivceGun1() => Fire(Gun1, ubhGUn1);
    public void SetActivceGun2() => Fire(Gun2, ubhGUn2);
    public void SetActivceGun3() => Fire(Gun3, ubhGUn3);

    public void SetinActivceGun1() => Gun1.SetActive(false);
    public void SetinActivceGun2() => Gun2.SetActive(false);
    public void SetinActivceGun3() => Gun3.SetActive(false);

    protected override void OnWake() => (ubhGUn1, ubhGUn2, ubhGUn3) = (Gun1.Get<QorShotCtrl>(), Gun2.Get<QorShotCtrl>(), Gun3.Get<QorShotCtrl>());

    /// <summary>A boss that was stunned begins its clock anew, and its animator with it.</summary>
    protected override void OnEnabled() => Run(Strike());

    IEnumerator<Wait> Strike()
    {
        while (true)
            foreach (var (wait, state) in hours)
            {
                yield return wait;
                animBoss.Set("State", state);
            }
    }

    static void Fire(SceneObject gun, QorShotCtrl control)
    {
        gun.SetActive(true);
        control.StartShotRoutine();
    }
}
