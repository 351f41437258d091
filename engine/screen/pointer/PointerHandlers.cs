namespace Engine;

// What components implement to hear of the pointer. All running ones on an object are told, in component order;
// an object without any passes the event on to the nearest one above that has some.

/// <summary>Pressed and released on the same object, without dragging in between.</summary>
public interface ITapHandler
{
    void OnPointerClick(Pointer pointer);
}

public interface IPressHandler
{
    void OnPointerDown(Pointer pointer);
}

/// <summary>Comes to the object that was pressed, wherever the pointer is by now, and also when a drag takes the pointer away.</summary>
public interface IReleaseHandler
{
    void OnPointerUp(Pointer pointer);
}

/// <summary>The pointer is above the object or one below it. Objects within each other are all entered.</summary>
public interface IEnterHandler
{
    void OnPointerEnter(Pointer pointer);
}

public interface IExitHandler
{
    void OnPointerExit(Pointer pointer);
}

public interface IDragHandler
{
    void OnBeginDrag(Pointer pointer);
    void OnDrag(Pointer pointer);
    void OnEndDrag(Pointer pointer);
}

/// <summary>The wheel turned above the object, as <see cref="Pointer.Wheel"/> says.</summary>
public interface IScrollHandler
{
    void OnScroll(Pointer pointer);
}
