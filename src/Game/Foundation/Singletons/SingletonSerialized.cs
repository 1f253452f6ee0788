namespace Torvane;

/// <summary>As <see cref="Singleton{T}"/>, for managers whose settings a template fills.</summary>
public abstract class SingletonSerialized<T> : Singleton<T> where T : Component, new();
