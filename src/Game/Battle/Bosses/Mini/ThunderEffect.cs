/*
 * Keeps a flickering line, and if asked a box that hurts, stretched between two end objects. Setup
 * places the ends and lays the picture between them; from then on OnFrame reads the ends anew and
 * Follow fits line and box to them. Show changes the look and restarts the short flicker clock.
 * The stretched picture is laid only by Setup, so it does not follow ends that move later.
 */
namespace Torvane;

/// <summary>A line of lightning between two ends, which may move. It can hurt the ship.</summary>
public class ThunderEffect : Component
{
    const float Flicker = 0.05f, Thickness = 0.5f, PictureLength = 3.5f;
    const int Looks = 3;

    public bool isAngleBox;                // its box stays level, and is a third as long
    public bool isCreateBox;               // it hurts
    public SceneObject m_StartObject, m_EndObject;
    public SceneObject m_LineObject;       // a picture stretched between them
    public LineRenderer m_LineRenderer;
    public Picture[] m_SpriteList = [];    // three
    public float m_Timer;
    public int currentIndex;
    public BoxCollider lineCollider;

    public void Setup(Vector2 start, Vector2 end)
    {
        m_StartObject.Transform.Position = start;
        m_EndObject.Transform.Position = end;
        var way = end - start;
        var line = m_LineObject.Transform;
        line.Position = (start + end) / 2;
        line.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        // The picture is 3.5 long at scale 1, so a distance of 7 gives a scale of 2.
        line.LocalScale = new(way.Length() / PictureLength, 1);
        Show(Rand.Range(0, Looks));
        SetOrderLayer("object", 5);
        // Does not wait for the next frame, so line and box are right at once.
        Follow();
    }

    public void SetOrderLayer(string layer, int order) => (m_LineRenderer.SortingLayer, m_LineRenderer.Order) = (SortingLayers.Of(layer), order);

    public void ShowStartPoint(bool active) => m_StartObject.SetActive(active);

    public void ShowEndPoint(bool active) => m_EndObject.SetActive(active);

    protected override void OnBegin()
    {
        if (!isCreateBox)
            return;
        // Made switched off, as it has no proper size yet; the first FitBox turns it on. Setup may
        // come before this, which is why Follow asks whether there is a box.
        lineCollider = new BoxCollider(1, Thickness) { On = false };
        m_LineRenderer.Host.Add(new SceneObject("LineCollider", Layers.EnemyBullet, tag: "ShieldEnemy") { lineCollider });
    }

    protected override void OnFrame()
    {
        m_Timer -= Time.Delta;
        Follow();
        // A step of 1 or 2 among three looks never lands on the same one: from 2 it goes to 0 or
        // 1. The list needs three pictures for this.
        if (m_Timer <= 0)
            Show((currentIndex + Rand.Range(1, Looks)) % Looks);
    }

    /// <summary>At once, so that it never hurts where it last was.</summary>
    void Follow()
    {
        Vector2 start = m_StartObject.Transform.Position, end = m_EndObject.Transform.Position;
        m_LineRenderer.Set(start, end);
        if (lineCollider != null)
            FitBox(start, end);
    }

    void Show(int look)
    {
        (m_Timer, currentIndex) = (Flicker, look);
        m_LineRenderer.Picture = m_SpriteList[look];
    }

    void FitBox(Vector2 start, Vector2 end)
    {
        var way = end - start;
        lineCollider.On = true;
        // For ends 6 apart the level box is 2.5 long, and the slanted one the full 6.
        lineCollider.Size = new(isAngleBox ? way.Length() / 3 + 0.5f : way.Length(), Thickness);
        lineCollider.Transform.Position = (start + end) / 2;
        lineCollider.Transform.LocalRotation = isAngleBox ? 0 : float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
