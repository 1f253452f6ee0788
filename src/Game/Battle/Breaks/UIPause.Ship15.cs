/*
 * Fills the ship 15 section of the pause popup and carries the chosen mode to the ship. StartS15
 * is the first call of the popup's OnBegin: it tells a trial from an owned ship, selects the
 * current mode and only then hooks the toggles. After that each switch goes through
 * OnS15AutoToggle.
 */
using static Torvane.Spaceship15;

namespace Torvane;

/// <summary>How much ship 15 does by itself.</summary>
public partial class UIPause
{
    const int Ship = 15;

    public Label txtS15K1Unlock;
    public RectTransform rtS15AutoInfo;
    public float s15InfoUnlockedHeight = 510, s15InfoLockedHeight = 600;
    public ToggleGroup tgrpS15Auto;
    public Toggle[] togS15Auto = []; // full, semi, manual
    public Label[] txtS15Auto = [];
    public bool isTryNowS15K1;

    /// <summary>Full auto comes with the ship's first skin.</summary>
    public int s15AutoIndex
    {
        get => Array.FindIndex(togS15Auto, static toggle => toggle.IsOn);
        set
        {
            // An index out of range, or full auto without the skin, is dropped silently and the
            // toggles stay as they were.
            if (value >= 0 && value < togS15Auto.Length && (value != FullAuto || HasFullAuto))
                togS15Auto[value].SetQuietly(true);
        }
    }

    bool HasFullAuto => isTryNowS15K1 || Inventory.GetUnlockShipSkin(Ship, AutoSkin);

    public void OnS15AutoToggle(int index)
    {
        if (index == FullAuto && !HasFullAuto)
            return;
        if (!isTryNowS15K1) // what is only tried changes nothing of what the player has
            ItemManager.s15Auto = index;
        Spaceship15.autoMode = index;
    }

    public void OnS15InfoClick() => DialogConfirm.Show(Text("txt_s15_about"), title: Text("title_s15_auto"));

    void StartS15()
    {
        if (tgrpS15Auto == null)
            return;
        var isTried = ItemManager.shipTryNow == Ship;
        var isUnlocked = Inventory.GetUnlockShipSkin(Ship, AutoSkin);
        txtS15K1Unlock.Host.SetActive(!isUnlocked);
        rtS15AutoInfo.Height = isUnlocked ? s15InfoUnlockedHeight : s15InfoLockedHeight;
        // A run has a ship of its own, and its skills lie there.
        rtS15AutoInfo.Host.SetActive((isTried || ItemManager.OwnsShip(Ship)) && RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>() == null);
        // HasFullAuto reads this flag, so it must be set before the mode is chosen below.
        isTryNowS15K1 = isTried && ItemManager.skinTryNow == AutoSkin;
        var mode = isTryNowS15K1 ? Spaceship15.autoMode : ItemManager.s15Auto;
        // A stored full auto without the skin is shown as semi auto; the stored value itself is
        // left alone.
        s15AutoIndex = mode == FullAuto && !HasFullAuto ? SemiAuto : mode;
        togS15Auto[FullAuto].Interactable = HasFullAuto;
        for (var i = 0; i < togS15Auto.Length; i++)
        {
            // The lambda needs a copy of its own: all of them would share i, which equals
            // togS15Auto.Length once the loop is over.
            var index = i;
            togS15Auto[i].Changed += isOn =>
            {
                if (isOn)
                    OnS15AutoToggle(index);
            };
            txtS15Auto[i].Text = Spaceship15.GainOf(i);
        }
    }
}
