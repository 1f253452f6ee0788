namespace Torvane.Torm.Utilitys.Data;

/// <summary>The mark on a part of the screen that says there is something new: a dot, a sign, an effect, each where it is wanted.</summary>
public sealed class NotifyVisitingElement : Component, VisitingElement<Visitor<NotifyVisitingElement>>
{
    public enum POSITION { NONE, RAVU_MAIN, RAVU_MAP, RAVU_UPGRADE, RAVU_TALENT }

    public enum TYPE { INDEPENDENT, DEPENDENT }

    public int id;
    public POSITION position;
    public TYPE type;
    public Transform dot;
    public UIAlphaAnim attention;
    public SceneObject vfx;

    public bool IsOpen { get; set; }

    public void Accepted(Visitor<NotifyVisitingElement> element) => element.Visit(this);
}
