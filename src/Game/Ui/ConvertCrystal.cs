namespace Torvane;

/// <summary>Offers to exchange crystals, and sends who has too few to the shop.</summary>
public partial class ConvertCrystal : Component, IHover, IClick
{
    const int CrystalTab = 3;
    const float Hovered = 1.1f;

    public SoundFollow sound;
    public int index; // the price
    public Label txtCoutCrystal;

    protected override void OnEnabled() => txtCoutCrystal.Text = "x" + DecodeData.Get(GAMESTATE.CRYSTAl);

    public void OnPointerEnter() => Transform.LocalScale = new(Hovered);

    public void OnPointerExit() => Transform.LocalScale = Vector2.One;

    public void OnPointerClick(Touch touch)
    {
        if (sound != null)
            sound.PlaySound();
        Transform.LocalScale = Vector2.One;
        if (!GoldInapp.CheckCrystal(index))
            DialogConfirm.Show(Text("msg_not_enough_crystal"), static () => DialogInapp.Show(CrystalTab, true, null, 0.25f));
        else
            // There is nothing yet that crystals could be exchanged for, so none are taken.
            ToastManager.Show(Text("msg_coming_soon"));
    }
}
