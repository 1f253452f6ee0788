/*
 * Hands clip calls on to the boss's parts and to the boss himself. Calls with a path reach one
 * part through At and do nothing if it is missing; the "All" calls go through allModuleAims, which
 * must hold no empty places.
 */
namespace Torvane;

/// <summary>Calls that concern the parts of the boss: what can be seen, hit and aimed of them.</summary>
public partial class WKAnimEvent
{
    public WKModuleAim[] allModuleAims = [];

    public void OnHideModule(string path) => At<WKBaseModule>(path)?.Hide();

    public void OnUnhideModule(string path) => At<WKBaseModule>(path)?.Unhide();

    public void OnHideModuleHitBox(string path) => At<WKBaseModule>(path)?.ShowHitBox(false);

    public void OnShowModuleHitBox(string path) => At<WKBaseModule>(path)?.ShowHitBox(true);

    public void OnModuleStartAim(string path) => At<WKModuleAim>(path)?.StartAim();

    public void OnModuleStopAim(string path) => At<WKModuleAim>(path)?.StopAim();

    public void OnStartAllAim()
    {
        foreach (var aim in allModuleAims)
            aim.StartAim();
    }

    public void OnStopAllAim()
    {
        foreach (var aim in allModuleAims)
            aim.StopAim();
    }

    public void OnSetAllTrackMult(float mult)
    {
        foreach (var aim in allModuleAims)
            aim.trackSpeedMult = mult;
    }

    public void OnEngageShield(int engaged) => owner.EngageShield(engaged > 0);

    public void OnSetDmgTakenMult(float mult) => owner.SetDmgTakenMult(mult);

    /// <summary>The end of the clip of its death.</summary>
    public void OnForceKill()
    {
        // Flags and hit points are set before CheckDie, so that it finds a boss with none left and
        // no death clip pending or playing. Called the other way round, it would judge the old
        // state.
        owner.hasDieAnim = owner.isPlayingDieAnim = false;
        owner.hp = 0;
        owner.CheckDie();
    }
}
