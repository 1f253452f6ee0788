/*
 * Gives arrays, a list and pairs a class of their own with public fields and no logic, so that an
 * array of holders can have rows of different lengths. The holders keep the reference they are
 * given, so a change to a shared array shows in both places.
 */
namespace Torvane;

// Named holders for the settings of templates: arrays of arrays, and pairs.

public class WKArrayGameObject { public SceneObject[] gameObjects; }

public class WKArrayTransform { public Transform[] transforms; }

/// <summary>
/// Starts out empty and can be added to at once, whereas the array fields without a constructor are
/// null until set.
/// </summary>
public class WKListInt { public List<int> array = []; }

public class WKArrayInt { public int[] array; }

public class WKArrayFloat(float[] array) { public float[] array = array; }

public class WKArrayBool { public bool[] array; }

public class WKArrayObject { public object[] array; }

public class WKArrayString { public string[] array; }

public class WKArraySprite { public Picture[] array; }

public class FloatArray { public float[] array; }

public class GameObjectArray { public SceneObject[] array; }

public class TransformArray { public Transform[] array; }

public class WKPair_Transform_Float { public Transform transform; public float number; }

public class WKPair_GameObject_Float { public SceneObject gameObject; public float number; }

public class WKPair_Vector3_AudioClip(Vector2 position, Sound audio) { public Vector2 position = position; public Sound audio = audio; }
