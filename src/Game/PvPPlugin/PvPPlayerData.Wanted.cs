namespace Torvane;

public partial class PvPPlayerData
{
    public enum CustomEventId
    {
        /// <summary>
        /// Unnumbered names follow the one before: OnCBSuppActivate is 5, OnTKWSuppActivate 9.
        /// Inserting a name can shift them.
        /// </summary>
        OnDFBombAttack = 4, OnCBSuppActivate, OnSuperExpire = 7, OnCorruptSuper, OnTKWSuppActivate, OnVWActivate = 11, OnCCS5Activate = 14,
    }

    public bool forceSkill;

    [StandIn]
    public void AddCustomEvent(CustomEventId id, string parameter) { }
}
