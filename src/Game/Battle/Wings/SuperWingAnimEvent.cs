namespace Torvane;

/// <summary>Lets the clips of a wing end what set them off.</summary>
public class SuperWingAnimEvent : Component
{
    public SuperWingController superWingController;

    public void ResetAnimWhenFinish(string name) => superWingController.ResetAnimBool(name);
}
