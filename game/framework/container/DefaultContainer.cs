namespace Zephan;

/// <summary>Holds one object per configuration or service. Everything is bound at start-up, before a screen asks for it.</summary>
public static class DefaultContainer
{
    public static SimpleContainer Instance => RunningGame.Owns<SimpleContainer>();

    public static void Bind<T>(T instance) => Instance.Bind(instance);
    public static T Resolve<T>() => Instance.Resolve<T>();
}

/// <summary>Keyed by exactly the type that is named: neither base classes nor interfaces are looked up.</summary>
public sealed class SimpleContainer
{
    readonly Dictionary<Type, object?> instances = [];

    public void Bind<T>(T instance) => instances[typeof(T)] = instance;

    /// <summary>For what may have been left unbound.</summary>
    public T? Find<T>() where T : class => instances.GetValueOrDefault(typeof(T)) as T;

    public T Resolve<T>() => instances.TryGetValue(typeof(T), out var instance)
        ? (T)instance!
        : throw new KeyNotFoundException($"{typeof(T).FullName} was never bound");
}
