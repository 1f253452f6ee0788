using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>
/// Holds the player back while a service answers: the back key rests, and nothing
/// can be pressed. It ends with an error to show, or with what comes next.
/// </summary>
public class UIWating : SingletonPopup<UIWating>
{
    public static void Show()
    {
        GAMESTATE.isWaitting = true;
        Instance.Open();
    }

    /// <summary>With an action the player is asked, and both answers lead to it.</summary>
    public static void Hide(string error, Action yes = null, string titile = "") => End(() => DialogConfirm.Show(error, yes, yes, titile));

    [OverloadResolutionPriority(1)]
    public static void Hide(Action hideAction = null, string titile = "")
    {
        GAMESTATE.isWaitting = false;
        End(hideAction);
    }

    /// <summary>However it ends, the player is free again.</summary>
    public override void OnHideFinish()
    {
        GAMESTATE.isWaitting = false;
        base.OnHideFinish();
    }

    protected override Element Build() => new Sheet("Wait") { new WaitSign() };

    static void End(Action followUp)
    {
        if (hasInstance)
        {
            ((BasePopup)_instance).Hide(followUp);
            return;
        }
        GAMESTATE.isWaitting = false;
        followUp?.Invoke();
    }
}
